import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withDelay, withTiming } from 'react-native-reanimated';

import { useTranslation } from '@/i18n';
import { KsUiLoader } from '@/kit/second';
import { colorsRaw } from '@/theme';

const delay = 100;
const duration = 300;
export const FADE_OUT_TIME = delay + duration;

/** Covers a web view while its page loads. Remove it `FADE_OUT_TIME` after the page has loaded. */
export function PageLoader({ isFadingOut = false }: { isFadingOut?: boolean }) {
  const { t } = useTranslation();
  const fade = useAnimatedStyle(() => ({
    opacity: withDelay(
      delay,
      withTiming(isFadingOut ? 0 : 1, { duration, easing: Easing.bezier(0.11, 0, 0.5, 0) }),
    ),
  }));
  return (
    <Animated.View style={[styles.cover, fade]}>
      <KsUiLoader message={t('general.loading')} testID="webview" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorsRaw['ks-white'],
  },
});
