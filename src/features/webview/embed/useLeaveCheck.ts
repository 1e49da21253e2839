import { useEffect, useLayoutEffect } from 'react';

import { useAppNavigation } from '@/routes/navigation';

import type { CvtEmbedHost } from './protocol/hosts';

/** Lets the page block the back action. Other ways of closing the screen are not blocked. */
export function useLeaveCheck(host: CvtEmbedHost, enabled: boolean) {
  const { addListener, dispatch, setOptions } = useAppNavigation();

  // An iPhone closes the screen before it reports a swipe. `usePreventRemove` brings the screen back, but by then the
  // page is out of view and may not answer in time.
  useLayoutEffect(() => setOptions({ gestureEnabled: !enabled }), [enabled, setOptions]);

  useEffect(() => {
    if (!enabled) return;
    let isAsking = false;
    return addListener('beforeRemove', (event) => {
      const { action } = event.data;
      if (action.type !== 'GO_BACK') return;
      event.preventDefault();
      // A second press would also close the screen below.
      if (isAsking) return;
      isAsking = true;
      void host.navigation.back().then((mayLeave) => {
        isAsking = false;
        // The action remembers the screens that it has asked, so this listener doesn't get it again.
        if (mayLeave) dispatch(action);
      });
    });
  }, [addListener, dispatch, enabled, host]);
}
