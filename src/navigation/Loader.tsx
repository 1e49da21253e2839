import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { useTranslation } from '@/i18n';
import { KsUiLoader } from '@/kit/second';
import { colorsRaw, rgba } from '@/theme';

/** Covers the screen while a link is being resolved. */
export function Loader() {
  const { t } = useTranslation();
  return (
    <Animated.View
      role="status"
      aria-label={t('general.loading')}
      entering={FadeIn}
      exiting={FadeOut}
      style={styles.cover}
    >
      <KsUiLoader modDark />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    justifyContent: 'center',
    backgroundColor: rgba(colorsRaw['ks-black'], 0.6),
  },
});
