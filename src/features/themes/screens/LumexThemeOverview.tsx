/*
 * Lists all themes, each leading to its detail page, and ends with a paragraph that links to the
 * government site. Loader, alert and list are separate conditions, not exclusive states, so known
 * themes stay visible during a refresh or after a failed one. The useful links do not depend on
 * the request and are always shown.
 */
import { StyleSheet, View } from 'react-native';

import {
  KsUiHeader,
  KsUiMenuList,
  KsUiOffline,
  KsUiScrollView,
  LoaderBox,
  ThemesAlert,
  toIconName,
} from '@/components';
import { sites } from '@/config/settings';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useAppNavigation } from '@/routes/navigation';
import { ensureProtocol } from '@/shared/externalUrls';
import { tID } from '@/shared/testId';
import { useLumexThemesQuery } from '@/store';
import { colorsRaw, spacing, textStyles } from '@/theme';

import { BlockContainer, Blocks, WhiteBox } from '../components/BlockContainer';
import { ExternalLink } from '../components/ExternalLink';

/** The list of all themes. */
export function LumexThemeOverview() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Home keeps the list fresh. A refetch on opening would make the rows jump below the loader.
  const {
    data: themes = [],
    isFetching,
    isError,
    refetch,
  } = useLumexThemesQuery(undefined, { refetchOnMountOrArgChange: false });
  // Also passed as the back label to the theme that is opened.
  const title = t('themeOverview.title.value');
  // Spread on both the header and the menu list, so the two share one base for their test IDs.
  const id = tID('theme-overview');

  // During a refresh with known themes, the loader stands above the list. The alert needs an error
  // and an empty list together, so an error with five known themes shows just those five. With the
  // `false` option above, RTK Query still sends a request on opening when nothing is cached.
  return (
    <KsUiScrollView>
      <KsUiHeader
        title={title}
        titleAccessibilityLabel={t('themeOverview.title.a11yLabel')}
        titleVariant="h1"
        modBackButton
        modColorConfig
        {...id}
      />
      <KsUiOffline />
      <Blocks>
        {isFetching && (
          <WhiteBox>
            <LoaderBox {...tID('themes.loader')} />
          </WhiteBox>
        )}
        {isError && themes.length === 0 && (
          <WhiteBox>
            <ThemesAlert onRetry={refetch} />
          </WhiteBox>
        )}
        {themes.length > 0 && (
          <View style={styles.list}>
            <KsUiMenuList
              menuItems={themes.map(({ code, name, icon }) => ({
                label: name,
                icon: toIconName(icon, 'folder'),
                // Only the code is passed. The detail page looks the theme up in the same query,
                // so a code from this list can be found there.
                onPress: () =>
                  navigation.navigate('lumex-theme-detail', { lumexCode: code, backLabel: title }),
              }))}
              fallbackIcon="folder"
              {...id}
            />
          </View>
        )}
        <BlockContainer
          title={t('general.usefulLinks.title')}
          a11yLabel={t('general.usefulLinks.a11yLabel')}
          {...tID('theme-overview.useful-links')}
        >
          <Text style={textStyles.paragraph} {...tID('theme-overview.useful-links.body')}>
            {t('themeOverview.usefulLinks.body')}{' '}
            <ExternalLink
              url={ensureProtocol(sites.government)}
              label={t('themeOverview.usefulLinks.link')}
            />
          </Text>
        </BlockContainer>
      </Blocks>
    </KsUiScrollView>
  );
}

/**
 * The list sits in a plain `View` with side padding only, unlike `WhiteBox`, which adds vertical
 * padding as well.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing['ks-spacing-small'], backgroundColor: colorsRaw['ks-white'] },
});
