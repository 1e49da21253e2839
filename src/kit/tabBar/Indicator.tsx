import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useKsUiContext } from '@/kit/context';
import { useReducedMotion } from '@/platform/display';

/** The line along the top of the bar, with a dark part that slides to the selected tab. */
export function Indicator({ index, count }: { index: number; count: number }) {
  const colors = useKsUiContext().themeAwareColors;
  const isStill = useReducedMotion();
  const position = useSharedValue(0);
  useEffect(() => {
    position.set(isStill ? index : withTiming(index, { duration: 270 }));
  }, [index, isStill, position]);

  const place = useAnimatedStyle(() => ({ left: `${(position.get() * 100) / count}%` }));
  return (
    <View style={[styles.line, { backgroundColor: colors['ks-skeleton-bg-color'] }]}>
      <Animated.View
        style={[
          styles.line,
          { width: `${100 / count}%`, backgroundColor: colors['ks-theme-fg-color'] },
          place,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ line: { height: 2 } });
