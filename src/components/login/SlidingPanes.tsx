import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useAnimatedNumber } from '@/kit/accordion/useAnimatedNumber';
import { rem } from '@/theme';

type Props = { first: ReactNode; second: ReactNode; showsSecond: boolean };

/** Two panes side by side, of which one is in view. Keyboards and screen readers skip the other. */
export function SlidingPanes({ first, second, showsSecond }: Props) {
  const position = useAnimatedNumber(showsSecond ? 1 : 0);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: `${-50 * position.get()}%` }] }));
  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.track, slide]}>
        <Pane isHidden={showsSecond}>{first}</Pane>
        <Pane isHidden={!showsSecond}>{second}</Pane>
      </Animated.View>
    </View>
  );
}

// `inert` is web-only, so React Native's types lack it.
const Pane = ({ isHidden, children }: { isHidden: boolean; children: ReactNode }) => (
  <View aria-hidden={isHidden} {...{ inert: isHidden }} style={styles.pane}>
    {children}
  </View>
);

/** The panes slide through the page's margin, which also leaves room for focus outlines. */
const margin = rem(1.5);

const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch', margin: -margin, overflow: 'hidden', pointerEvents: 'box-none' },
  track: { flexDirection: 'row', width: '200%', pointerEvents: 'box-none' },
  pane: { width: '50%', padding: margin, pointerEvents: 'box-none' },
});
