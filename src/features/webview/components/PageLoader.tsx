/*
 * Draws a loading overlay whose opacity animates to 0 or 1 as `isFadingOut` changes.
 */
import Animated, { Easing, useAnimatedStyle, withDelay, withTiming } from 'react-native-reanimated';

import { KsUiLoader } from '@/components';
import { useTranslation } from '@/i18n';

import { styles } from './styles';

const delay = 100;
const duration = 300;
/**
 * Delay plus animation, 100 + 300 = 400 ms: a parent has to keep the loader mounted this long for
 * the fade to finish.
 */
export const FADE_OUT_TIME = delay + duration;

/** Covers a page while it loads. */
export function PageLoader({ isFadingOut = false }: { isFadingOut?: boolean }) {
  const { t } = useTranslation();
  const fade = useAnimatedStyle(() => ({
    opacity: withDelay(
      delay,
      withTiming(isFadingOut ? 0 : 1, { duration, easing: Easing.bezier(0.11, 0, 0.5, 0) }),
    ),
  }));
  return (
    <Animated.View style={[styles.loadingContainer, fade]}>
      <KsUiLoader message={t('general.loading')} testID="webview" />
    </Animated.View>
  );
}
