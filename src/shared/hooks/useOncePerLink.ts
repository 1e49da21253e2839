import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Opens a deep link's `target` once it has loaded and the screen is in view. It does so once per `link`, so that a
 * refetch doesn't open it again. Pass the screen's `route.params`: each link that arrives, also one that is followed
 * again, brings a new object.
 */
export function useOncePerLink<Target>(
  link: unknown,
  target: Target | undefined | null | false | '',
  open: (target: Target) => void,
) {
  const isReady = useIsFocused() && !!target;
  const opened = useRef<unknown>(undefined);
  const openTarget = useEffectEvent(() => isReady && open(target));

  useEffect(() => {
    if (opened.current === link) return;
    opened.current = isReady ? link : undefined;
    openTarget();
  }, [link, isReady]);
}
