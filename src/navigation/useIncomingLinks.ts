import type { InitialState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { initialLink, subscribeToLinks } from '@/platform/links';
import { initialNotification, subscribeToTappedNotifications } from '@/platform/notifications';
import { initialMessage, subscribeToOpenedMessages } from '@/platform/push';
import { openDestination, startingState } from '@/routes/openLink';
import { type Destination, pathOf } from '@/routes/resolveLink';

import { NavigationLogger } from './logger';
import { useLinkResolver } from './useLinkResolver';

type Tapped = { data?: Record<string, unknown> } | null;

/** Messages and notifications carry links that the path table knows as they are. */
function destinationOf(tapped: Tapped): Destination | undefined {
  const url = tapped?.data?.url;
  const path = typeof url === 'string' ? pathOf(url) : undefined;
  return path ? { path } : undefined;
}

const open = (destination?: Destination) => destination && openDestination(destination);
const openTapped = (tapped: Tapped) => open(destinationOf(tapped));

/** Opens what links, messages and notifications lead to, also when one of them starts the app. */
export function useIncomingLinks() {
  const { resolve, isBusy } = useLinkResolver();
  /** Undefined until the app knows what opened it. */
  const [start, setStart] = useState<{ screens?: InitialState }>();

  const findStart = useEffectEvent(async () => {
    const link = await initialLink();
    return link
      ? resolve(link)
      : (destinationOf(await initialMessage()) ?? destinationOf(await initialNotification()));
  });
  useEffect(() => {
    findStart()
      .catch((error: unknown) => void NavigationLogger.error('Could not read what opened the app', error))
      .then((destination) => setStart({ screens: destination && startingState(destination) }));
  }, []);

  const openLink = useEffectEvent(async (link: string) => open(await resolve(link)));
  const isRunning = !!start;
  useEffect(() => {
    if (!isRunning) return;
    const subscriptions = [
      subscribeToLinks(openLink),
      subscribeToTappedNotifications(openTapped),
      subscribeToOpenedMessages(openTapped),
    ];
    return () => subscriptions.forEach((stop) => stop());
  }, [isRunning]);

  return { start, isBusy };
}
