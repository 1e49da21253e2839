/*
 * Puts together the page of one theme, found by its code in the list of all themes. There is no
 * request for a single theme: `LumexThemeDetail` waits for the list and shows a loader or an alert
 * until the theme is found. `ThemePage` then draws the shortcuts and the blocks. Personal data and
 * useful links are on every theme page, while jobs, sport, connected services and road reports
 * depend on what `themeBlocks` derives from the theme and the configuration.
 */
import { ConnectionAlert, KsUiHeader, KsUiOffline, KsUiScrollView, LoaderBox } from '@/components';
import config from '@/config';
import { JobVacanciesTeaser } from '@/features/jobs';
import { EntrypointSport } from '@/features/sport';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routes/navigation';
import { tID } from '@/shared/testId';
import { type LumexTheme, useLumexThemesQuery } from '@/store';

import { BlockContainer, Blocks, WhiteBox } from '../components/BlockContainer';
import { ConnectedServicesBlock } from '../components/ConnectedServicesBlock';
import { LinksBlock } from '../components/LinksBlock';
import { ReportsBlock } from '../components/ReportsBlock';
import { KsURequestsCarousel } from '../components/RequestsCarousel';
import { YourDataBlock } from '../components/YourDataBlock';
import { themeBlocks } from '../themeBlocks';

/** A theme's page. */
export function LumexThemeDetail({ route }: ScreenProps<'lumex-theme-detail'>) {
  const { data: themes, isFetching } = useLumexThemesQuery();
  // The result is undefined while the list is absent, but also when the list has no theme with
  // this code.
  const theme = themes?.find(({ code }) => code === route.params?.lumexCode);

  // The theme is checked before `isFetching`, so a refresh in the background does not replace a
  // visible page with the loader. Once fetching has ended without a match, the connection alert
  // appears, for a failed request and an unknown code alike.
  return (
    <KsUiScrollView>
      {theme ? (
        <ThemePage theme={theme} />
      ) : (
        <Blocks>
          <WhiteBox>{isFetching ? <LoaderBox /> : <ConnectionAlert style={{ padding: 0 }} />}</WhiteBox>
        </Blocks>
      )}
    </KsUiScrollView>
  );
}

function ThemePage({ theme }: { theme: LumexTheme }) {
  const { t } = useTranslation();
  // `connectedServices` may be missing from a theme. The default gives `ConnectedServicesBlock` an
  // array on which it can call `includes`.
  const { code, name, links, connectedServices = [] } = theme;
  const blocks = themeBlocks(theme, config);

  // `ReportsBlock` stands outside a `BlockContainer` because it draws its own white box. The name
  // is passed down as the back label for the screens opened from the blocks. Texts with the
  // `sport:` prefix come from another namespace than the default one of this `t`.
  return (
    <>
      <KsUiHeader
        title={name}
        titleVariant="h1"
        modBackButton
        modColorConfig
        {...tID('lumex-theme-detail')}
      />
      <KsURequestsCarousel lumexThemeCode={code} lumexThemeName={name} />
      <KsUiOffline modNoTopSpacing />
      <Blocks>
        <BlockContainer title={t('themes.menu.title')} a11yLabel={t('themes.menu.a11yLabel')}>
          <YourDataBlock lumexThemeCode={code} lumexThemeName={name} theme={theme.theme} />
        </BlockContainer>
        {blocks.hasJobs && (
          <BlockContainer
            title={t('jobVacanciesSection.title.value')}
            a11yLabel={t('jobVacanciesSection.title.a11yLabel')}
          >
            <JobVacanciesTeaser modTheme />
          </BlockContainer>
        )}
        {blocks.hasSport && (
          <BlockContainer title={t('sport:header.value')} a11yLabel={t('sport:header.a11yLabel')}>
            <EntrypointSport backLabel={name} />
          </BlockContainer>
        )}
        {blocks.hasConnectedServices && (
          <BlockContainer
            title={t('themes.connectedServices.title')}
            a11yLabel={t('themes.connectedServices.a11yLabel')}
          >
            <ConnectedServicesBlock services={connectedServices} />
          </BlockContainer>
        )}
        {blocks.hasRoadReports && <ReportsBlock />}
        <BlockContainer title={t('general.usefulLinks.title')} a11yLabel={t('general.usefulLinks.a11yLabel')}>
          <LinksBlock lumexLinks={links} appLinks={blocks.appLinks} />
        </BlockContainer>
      </Blocks>
    </>
  );
}
