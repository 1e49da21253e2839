import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

import { useKsUiContext } from '@/kit/context';
import { useReducedMotion } from '@/platform/display';

/**
 * The line along the top of the bar, with a dark part that slides to the selected tab. It uses React Native's own
 * `Animated`, so that the first screen needs nothing of Reanimated.
 */
export function Indicator({ index, count }: { index: number; count: number }) {
  const colors = useKsUiContext().themeAwareColors;
  const isStill = useReducedMotion();
  const [width, setWidth] = useState(0);
  const [position] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const duration = isStill ? 0 : 270;
    const slide = Animated.timing(position, {
      toValue: index,
      duration,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start();
    return () => slide.stop();
  }, [index, isStill, position]);

  return (
    <View style={[styles.line, { backgroundColor: colors['ks-skeleton-bg-color'] }]}>
      <Animated.View
        onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
        style={[
          styles.line,
          { width: `${100 / count}%`, backgroundColor: colors['ks-theme-fg-color'] },
          { transform: [{ translateX: Animated.multiply(position, width) }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ line: { height: 2 } });
