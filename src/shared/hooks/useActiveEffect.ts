import { useEffect, useEffectEvent } from 'react';

import { currentAppState, subscribeToAppState } from '@/platform/appState';

/** Runs the callback on mount, when `cause` changes, and when the app returns to the foreground. */
export function useActiveEffect(callBack: () => void, cause?: unknown) {
  const run = useEffectEvent(callBack);
  useEffect(() => {
    run();
    let wasActive = currentAppState() === 'active';
    return subscribeToAppState((state) => {
      const isActive = state === 'active';
      if (isActive && !wasActive) run();
      wasActive = isActive;
    });
  }, [cause]);
}
