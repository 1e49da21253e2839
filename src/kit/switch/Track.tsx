import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { circle } from '@/kit/base/circle';
import { useKsUiContext } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

/** The knob slides to the right and shows a check when the switch is on. */
export function Track({ isOn, testID }: { isOn: boolean; testID?: string }) {
  const colors = useKsUiContext().themeAwareColors;
  const multiplier = useFontSizeMultiplier();
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(isOn ? 1 : 0, { duration: 150, easing: Easing.linear }));
  }, [isOn, progress]);

  const off = colors['ks-input-unchecked-border-color'];
  const on = colors['ks-input-checked-background-color'];
  const white = colors['ks-input-unchecked-background-color'];
  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [white, on]),
    borderColor: interpolateColor(progress.get(), [0, 1], [off, on]),
  }));
  const knob = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [off, white]),
    transform: [{ translateX: progress.get() * 16 * multiplier }],
  }));
  const check = useAnimatedStyle(() => ({ opacity: progress.get() }));

  return (
    <Animated.View
      style={[
        styles.track,
        { width: 40 * multiplier, height: 22 * multiplier, borderRadius: 11 * multiplier },
        track,
      ]}
    >
      <Animated.View style={[styles.knob, circle(16 * multiplier), knob]}>
        <Animated.View style={[styles.check, check]}>
          <KsUiIcon name="check" size={9} {...tID('switch.icon', { testID })} />
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  track: { justifyContent: 'center', borderWidth: 1, paddingHorizontal: 3 },
  knob: { alignItems: 'center', justifyContent: 'center' },
  check: { top: -1 },
});
