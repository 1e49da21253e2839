/*
 * Shows the themes as a carousel of tiles, or else a loader, an error with a retry button, or
 * nothing. It keeps no state of its own: the parent supplies the themes and the query state, and
 * handles retrying and opening. That lets the gallery show the states without a backend.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { carouselStyles, KsUiCarousel, KsUiInfoTilePressable, KsUiLoader } from '@/kit/second';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import type { LumexTheme } from '@/store';
import { rem, spacing } from '@/theme';

import { ThemesAlert } from './ThemesAlert';

type Props = {
  themes?: Pick<LumexTheme, 'theme' | 'code' | 'name'>[];
  isFetching?: boolean;
  hasFailed?: boolean;
  onRetry: () => void;
  /**
   * Receives the theme's code, whereas the test id of a tile uses its theme.
   */
  onOpen: (code: string) => void;
  testID?: string;
};

/** The theme tiles, or their loading or error state. */
export function ThemeRow({ themes = [], isFetching, hasFailed, onRetry, onOpen, testID }: Props) {
  const { t } = useTranslation();
  // Tiles grow with the text but never get narrower than rem(13): a multiplier of 1.5 gives one
  // and a half times that width, and 0.9 leaves it unchanged.
  const width = rem(13) * Math.max(1, useFontSizeMultiplier());

  // Checked first, so that themes already at hand stay visible during a refetch or after a failed
  // one.
  if (themes.length > 0) {
    return (
      <KsUiCarousel
        items={themes}
        itemWidth={width}
        keyExtractor={({ code }) => code}
        itemRenderer={({ theme, code, name }) => (
          <View style={[styles.tile, { width }]}>
            <KsUiInfoTilePressable
              title={name}
              accessibilityLabel={name}
              titleSize="small"
              modAlt
              style={styles.content}
              onPress={() => onOpen(code)}
              {...tID(`theme-carousel.${theme}`, { testID })}
            />
          </View>
        )}
      />
    );
  }
  if (isFetching) {
    return (
      <View style={carouselStyles.contentContainer}>
        <KsUiLoader message={t('general.loading')} {...tID('themes.loader')} />
      </View>
    );
  }
  // No themes, no fetch and no failure: the list is empty, and the row takes no space.
  if (!hasFailed) return null;
  return (
    <View style={[carouselStyles.contentContainer, styles.failure]}>
      <ThemesAlert onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { marginHorizontal: spacing['ks-spacing-xxsmall'] },
  content: { alignItems: 'flex-start', paddingBottom: spacing['ks-spacing-small'] },
  failure: { paddingHorizontal: spacing['ks-spacing-small'] },
});
