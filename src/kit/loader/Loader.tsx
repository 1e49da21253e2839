import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { circle } from '@/kit/base/circle';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { useReducedMotion } from '@/platform/display';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

export type LoaderProps = {
  message?: string;
  modMessageHidden?: boolean;
  /** White, for a dark background. */
  modDark?: boolean;
  /** For any other background. */
  color?: string;
  modSmall?: boolean;
  /** The message beside the dots instead of below them. */
  modInline?: boolean;
  testID?: string;
};

/** When each dot peaks, as a fraction of the one-second cycle. */
const peaks = [0.2, 0.3, 0.4];

/** Three bouncing dots. */
export function Loader(props: LoaderProps) {
  const { message, modMessageHidden, modDark, modSmall, modInline, testID } = props;
  const wave = useWave();
  const multiplier = useFontSizeMultiplier();
  const colors = useKsUiContext().themeAwareColors;
  const { paragraph } = useThemeAwareObject(ksUiTheme.textStyles);
  const color = props.color ?? (modDark ? ksUiTheme.colorsRaw['ks-white'] : colors['ks-alt-text-color']);
  const side = (modSmall ? 3 : 4) * multiplier;

  return (
    <View aria-busy style={[styles.loader, modInline && styles.inline]} {...tID('loader', { testID })}>
      <View style={[styles.dots, { width: 30 * multiplier, height: 18 * multiplier }]}>
        {peaks.map((peak) => (
          <Dot key={peak} wave={wave} peak={peak} side={side} color={color} />
        ))}
      </View>
      {message && !modMessageHidden && <Text style={[paragraph, styles.message, { color }]}>{message}</Text>}
    </View>
  );
}

type DotProps = { wave: SharedValue<number>; peak: number; side: number; color: string };

function Dot({ wave, peak, side, color }: DotProps) {
  const rise = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(wave.get(), [peak - 0.2, peak, peak + 0.2], [0, -6, 0], 'clamp') }],
  }));
  return <Animated.View style={[circle(side), { backgroundColor: color }, rise]} />;
}

/** Loops from 0 to 1 each second, unless reduced motion is on. */
function useWave() {
  const wave = useSharedValue(0);
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return;
    wave.set(withRepeat(withTiming(1, { duration: 1000, easing: Easing.linear }), -1));
    return () => {
      cancelAnimation(wave);
      wave.set(0);
    };
  }, [isStill, wave]);
  return wave;
}

const styles = StyleSheet.create({
  loader: { alignItems: 'center' },
  inline: { flexDirection: 'row', columnGap: 10 },
  dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 2 },
  message: { flexShrink: 1, textAlign: 'center' },
});
