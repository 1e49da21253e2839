import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Opens a deep link's `target` once it has loaded and the screen is in view. It does so once per set of `params`, so
 * that a refetch doesn't open it again. Include the link's `requestId` in `params`: it makes a repeated link count as a
 * new one.
 */
export function useOncePerLink<Target>(
  params: Record<string, unknown>,
  target: Target | undefined | null | false | '',
  open: (target: Target) => void,
) {
  const link = JSON.stringify(params);
  const isReady = useIsFocused() && !!target;
  const opened = useRef<string>(undefined);
  const openTarget = useEffectEvent(() => isReady && open(target));

  useEffect(() => {
    if (opened.current === link) return;
    opened.current = isReady ? link : undefined;
    openTarget();
  }, [link, isReady]);
}
