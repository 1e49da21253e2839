/*
 * Fetches the themes and shows them under a header with a link to the overview of all themes. The
 * state of the query goes down to ThemeRow, which chooses between tiles, loader and error, and its
 * callbacks come back here to refetch or navigate. ThemeMessage reads its own data, so it can
 * appear whatever state the row is in.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { KsUiLink, KsUiTitle } from '@/kit/second';
import { useAppNavigation } from '@/routes/navigation';
import { OverviewRoutes } from '@/routes/routes';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { useLumexThemesQuery } from '@/store';
import { colorsRaw, spacing } from '@/theme';

import { ThemeMessage } from './ThemeMessage';
import { ThemeRow } from './ThemeRow';

/** The themes of government services, with the tenant's message about them. */
export function ThemeCarousel({ testID }: { testID?: string }) {
  const isTextLarge = useIsTextLarge();
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { data: themes, isFetching, isError, refetch } = useLumexThemesQuery();
  // Passed to the overview and the detail screen alike, as the label for the way back.
  const backLabel = t('general.overview');
  // Shared by the title and the link. ThemeRow receives the bare testID instead, because it makes
  // an id for each tile.
  const id = tID('theme-carousel', { testID });

  return (
    <View style={styles.block}>
      <View style={[styles.header, isTextLarge && styles.wrapped]}>
        <KsUiTitle variant="h4" accessibilityLabel={t('themeCarousel.title.a11yLabel')} {...id}>
          {t('themeCarousel.title.value')}
        </KsUiTitle>
        <KsUiLink
          accessibilityRole="button"
          accessibilityLabel={t('themeCarousel.link.a11yLabel')}
          modBold
          modTextDecoration={false}
          onPress={() => navigation.navigate(OverviewRoutes.lumexThemeOverview, { backLabel })}
          {...id}
        >
          {t('themeCarousel.link.value')}
        </KsUiLink>
      </View>
      <ThemeRow
        themes={themes}
        isFetching={isFetching}
        hasFailed={isError}
        onRetry={refetch}
        onOpen={(lumexCode) => navigation.navigate(OverviewRoutes.lumexThemeDetail, { lumexCode, backLabel })}
        testID={testID}
      />
      <ThemeMessage />
    </View>
  );
}

/**
 * When the title and the link don't fit on one line, the link wraps below the title. With large
 * text the header also gets a margin that keeps it off the tiles.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: spacing['ks-spacing-small'], backgroundColor: colorsRaw['ks-white'] },
  wrapped: { marginBottom: spacing['ks-spacing-xsmall'] },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    paddingHorizontal: spacing['ks-spacing-small'],
  },
});
