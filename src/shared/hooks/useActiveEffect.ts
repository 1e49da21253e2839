import { useEffect, useEffectEvent } from 'react';

import { currentAppState, subscribeToAppState } from '@/platform/appState';

/** Calls back when the view appears, when the `cause` changes, and each time the citizen returns to the app. */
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
