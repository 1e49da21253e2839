import type { InitialState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { initialLink, subscribeToLinks } from '@/platform/links';
import { initialNotification, subscribeToTappedNotifications } from '@/platform/notifications';
import { initialMessage, subscribeToOpenedMessages } from '@/platform/push';
import { closeWindowsThen } from '@/platform/windows';
import { NavigationLogger } from '@/routes/logger';
import { openDestination, startingState } from '@/routes/openLink';
import { navigationRef } from '@/routes/openRoute';
import { type Destination, pathOf } from '@/routes/resolveLink';

import { useLinkResolver } from './useLinkResolver';

type Tapped = { data?: Record<string, unknown> } | null;

/** The link in a push message or notification needs no resolving: its path is in the path table. */
function destinationOf(tapped: Tapped): Destination | undefined {
  const url = tapped?.data?.url;
  const path = typeof url === 'string' ? pathOf(url) : undefined;
  return path ? { path } : undefined;
}

/** Handles links, push messages and tapped notifications, including the one that launched the app. */
export function useIncomingLinks() {
  const { resolve, isBusy } = useLinkResolver();
  /** Undefined until the launch link, if any, has been resolved. */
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
    /** Opens a destination once it is resolved, unless a later link has been opened in the meantime. */
    const open = (finding: Promise<Destination | undefined>) => {
      arrived += 1;
      const turn = arrived;
      void finding.then((destination) => {
        if (turn < opened) return;
        if (destination) opened = turn;
        if (!navigationRef.isReady()) setStart({ screens: destination && startingState(destination) });
        else if (destination) closeWindowsThen(() => openDestination(destination));
      });
    };
    const openTapped = (tapped: Tapped) => open(Promise.resolve(destinationOf(tapped)));

    open(
      findStart().catch(
        (error: unknown) => void NavigationLogger.error('Could not read the launch link', error),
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
