import { useEffect } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

import { useReducedMotion } from '@/platform/display';

export const GLIDE_TIME = 300;

/** An animated value that follows `target`, without animation when reduced motion is on. */
export function useAnimatedNumber(target: number, start = target) {
  const value = useSharedValue(start);
  const isStill = useReducedMotion();
  useEffect(() => {
    value.set(isStill ? target : withTiming(target, { duration: GLIDE_TIME, easing: Easing.linear }));
  }, [target, isStill, value]);
  return value;
}
