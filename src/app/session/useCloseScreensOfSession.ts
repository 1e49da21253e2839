import { useEffect, useRef } from 'react';

import { closeWindowsThen } from '@/platform/windows';
import { navigationRef } from '@/routes/openRoute';
import { useUser } from '@/store';

import { hasFlowOfSession, openScreens, withoutScreens, withoutSession } from './screensOfSession';

/**
 * An open screen can hold a letter, a web page or a half-filled form. When a session ends, the tabs out of view start
 * over. What is in view stays, so that its owner can sign in and go on; it closes when someone else signs in. Only a
 * flow that the store has emptied closes at once.
 */
export function useCloseScreensOfSession() {
  const citizen = useUser().person?.registration?.id;
  const previous = useRef<{ citizen: string; leftOpen?: string[] }>(undefined);

  useEffect(() => {
    const before = previous.current;
    if (citizen) previous.current = { citizen };
    if (!before || before.citizen === citizen) return;

    const state = navigationRef.isReady() && navigationRef.getRootState();
    if (!state) return;
    const leftOpen = before.leftOpen ?? openScreens(state);
    before.leftOpen = leftOpen;
    if (!citizen) {
      const end = () => navigationRef.resetRoot(withoutSession(navigationRef.getRootState()!));
      // A flow that closes takes its windows along. Otherwise those in view stay too.
      return hasFlowOfSession(state) ? closeWindowsThen(end) : end();
    }
    closeWindowsThen(() => navigationRef.resetRoot(withoutScreens(navigationRef.getRootState()!, leftOpen)));
  }, [citizen]);
}
