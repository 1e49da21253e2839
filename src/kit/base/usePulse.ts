import { useEffect } from 'react';
import {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { useReducedMotion } from '@/platform/display';

type Pulse = { from: number; to: number; duration: number; isOn?: boolean };

/** An animated opacity that pulses between two values. */
export function usePulse({ from, to, duration, isOn = true }: Pulse) {
  const opacity = useSharedValue(from);
  const isMoving = !useReducedMotion() && isOn;
  useEffect(() => {
    if (!isMoving) return;
    opacity.set(withRepeat(withTiming(to, { duration }), -1, true));
    return () => {
      cancelAnimation(opacity);
      opacity.set(from);
    };
  }, [isMoving, opacity, from, to, duration]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}
