import { useEffect, useEffectEvent, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { useReducedMotion } from '@/platform/display';

type Presence = { isVisible: boolean; duration: number; onHidden: () => void };

/** Keeps a view mounted until its exit animation ends. `shown` animates from 0 to 1 and back. */
export function usePresence({ isVisible, duration, onHidden }: Presence) {
  const [isPresent, setIsPresent] = useState(isVisible);
  if (isVisible && !isPresent) setIsPresent(true);
  const shown = useSharedValue(0);
  const time = useReducedMotion() ? 0 : duration;
  const hide = useEffectEvent(() => {
    setIsPresent(false);
    onHidden();
  });

  useEffect(() => {
    if (!isPresent) return;
    shown.set(withTiming(isVisible ? 1 : 0, { duration: time }));
    if (isVisible) return;
    const timer = setTimeout(() => hide(), time);
    return () => clearTimeout(timer);
  }, [isVisible, isPresent, time, shown]);

  return { isPresent, shown };
}
