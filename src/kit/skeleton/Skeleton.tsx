import { useEffect } from 'react';
import { type DimensionValue, StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { useKsUiContext } from '@/kit/context';
import { useReducedMotion } from '@/platform/display';

type Props = { height?: number; width?: DimensionValue };

/** A grey bar that stands for a text while it loads. */
export function Skeleton({ height = 16, width = '100%' }: Props) {
  const backgroundColor = useKsUiContext().themeAwareColors['ks-skeleton-bg-color'];
  return <Animated.View style={[styles.bar, { height, width, backgroundColor }, usePulse()]} />;
}

function usePulse() {
  const opacity = useSharedValue(0.3);
  const isStill = useReducedMotion();
  useEffect(() => {
    opacity.set(isStill ? 1 : withRepeat(withTiming(1, { duration: 800 }), -1, true));
    return () => cancelAnimation(opacity);
  }, [isStill, opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

const styles = StyleSheet.create({ bar: { borderRadius: 2 } });
