import { KsUiTeaserSection } from '@/components';
import { sites } from '@/config/settings';
import { newsPreferencesToQuery, NewsTeaser, useGetNewsQuery } from '@/features/news';
import { useTranslation } from '@/i18n';
import { NewsLarge } from '@/illustrations';
import { useAppNavigation } from '@/routes/navigation';
import { tID } from '@/shared/testId';
import { usePreferences } from '@/store';

import { SiteSuggestion, TeaserFailure, TeaserLoader } from './placeholders';
import { matchesNothing, useTeaserItems } from './useTeaserItems';

/** The two newest news items, by the citizen's preferences when anything matches those. */
export function OverviewNewsTeaser() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { newsPreferences } = usePreferences();
  const preferred = useGetNewsQuery({ ...newsPreferencesToQuery(newsPreferences), page: 1 });
  const fallback = useGetNewsQuery({ page: 1 }, { skip: !matchesNothing(newsPreferences, preferred) });
  const { items, status } = useTeaserItems(preferred, fallback);
  const backLabel = t('general.overview');

  return (
    <KsUiTeaserSection
      title={t('overviewScreen.newsSection.title.value')}
      accessibilityLabelTitle={t('overviewScreen.newsSection.title.a11yLabel')}
      linkVisibility={status === 'done'}
      titleLink={t('overviewScreen.newsSection.link.value')}
      accessibilityLabelLink={t('overviewScreen.newsSection.link.a11yLabel')}
      onPressMore={() => navigation.navigate('news-overview', { backLabel })}
      {...tID('overview-screen.news')}
    >
      {status === 'loading' && <TeaserLoader />}
      {status === 'failed' && <TeaserFailure {...tID('news-overview.error')} />}
      {status === 'empty' && <NoNews />}
      {items.map((item, index) => (
        <NewsTeaser key={index} item={item} backLabel={backLabel} {...tID(`overview-screen.news.${index}`)} />
      ))}
    </KsUiTeaserSection>
  );
}

function NoNews() {
  const { t } = useTranslation();
  return (
    <SiteSuggestion
      illustration={<NewsLarge width={90} height={90} />}
      title={t('overviewScreen.newsSection.emptyState.header.title')}
      accessibilityLabelTitle={t('overviewScreen.newsSection.emptyState.header.a11yLabel')}
      site={sites.news}
      sentence={[
        t('overviewScreen.newsSection.emptyState.body.title.1'),
        t('overviewScreen.newsSection.emptyState.link.title'),
        t('overviewScreen.newsSection.emptyState.body.title.2'),
      ]}
      accessibilityLabelSubtitle={`${t('overviewScreen.newsSection.emptyState.body.a11yLabel')} ${t('general.opensExternal')}.`}
    />
  );
}
