import type { InitialState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { initialLink, subscribeToLinks } from '@/platform/links';
import { initialNotification, subscribeToTappedNotifications } from '@/platform/notifications';
import { initialMessage, subscribeToOpenedMessages } from '@/platform/push';
import { openDestination, startingState } from '@/routes/openLink';
import { navigationRef } from '@/routes/openRoute';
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
  const findPage = useEffectEvent(resolve);

  useEffect(() => {
    let arrived = 0;
    let opened = 0;
    /** Opens a page as soon as it is known, unless one that was asked for later is open by then. */
    const open = (finding: Promise<Destination | undefined>) => {
      const turn = ++arrived;
      void finding.then((destination) => {
        if (turn < opened) return;
        if (destination) opened = turn;
        if (!navigationRef.isReady()) setStart({ screens: destination && startingState(destination) });
        else if (destination) openDestination(destination);
      });
    };
    const openTapped = (tapped: Tapped) => open(Promise.resolve(destinationOf(tapped)));

    open(
      findStart().catch(
        (error: unknown) => void NavigationLogger.error('Could not read what opened the app', error),
      ),
    );
    const subscriptions = [
      subscribeToLinks((link) => open(findPage(link))),
      subscribeToTappedNotifications(openTapped),
      subscribeToOpenedMessages(openTapped),
    ];
    return () => subscriptions.forEach((stop) => stop());
  }, []);

  return { start, isBusy };
}
