import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { GLIDE_TIME, useAnimatedNumber } from './useAnimatedNumber';

type Props = { collapsed: boolean; children: ReactNode };

/** Animates its content open and closed. Closed content is hidden from keyboards and screen readers too. */
export function Collapsible({ collapsed, children }: Props) {
  const [height, setHeight] = useState(0);
  const isClosed = useIsClosed(collapsed);
  const openness = useAnimatedNumber(collapsed ? 0 : 1);
  // Once open, the height follows the content.
  const slide = useAnimatedStyle(() => ({
    height: openness.get() === 1 ? 'auto' : height * openness.get(),
  }));
  return (
    <Animated.View style={[styles.window, slide, isClosed && styles.shut]}>
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
    </Animated.View>
  );
}

/** True from the end of the closing animation until it opens again. */
function useIsClosed(collapsed: boolean) {
  const [hasSlidAway, setHasSlidAway] = useState(collapsed);
  if (!collapsed && hasSlidAway) setHasSlidAway(false);
  useEffect(() => {
    if (!collapsed) return;
    const timer = setTimeout(() => setHasSlidAway(true), GLIDE_TIME);
    return () => clearTimeout(timer);
  }, [collapsed]);
  return collapsed && hasSlidAway;
}

const styles = StyleSheet.create({ window: { overflow: 'hidden' }, shut: { display: 'none' } });
