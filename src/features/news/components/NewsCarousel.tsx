import { PreferencesCarousel } from '@/components';
import { useTranslation } from '@/i18n';
import { NewsLarge } from '@/illustrations';
import { useAppNavigation } from '@/routes/navigation';
import { tID } from '@/shared/testId';

import { useGetNewsQuery } from '../api';
import { type NewsPreferences, newsPreferencesToQuery } from '../filter';
import { NewsTeaser } from './NewsTeaser';

type Props = { preferencesState: NewsPreferences; onPressPreferences: () => void };

export function NewsCarousel({ preferencesState, onPressPreferences }: Props) {
  const backLabel = useTranslation('news').t('header.title');
  const navigation = useAppNavigation();
  const query = useGetNewsQuery(newsPreferencesToQuery(preferencesState), {
    refetchOnMountOrArgChange: true,
  });
  return (
    <PreferencesCarousel
      namespace="news"
      query={query}
      renderCard={(item, index) => (
        <NewsTeaser item={item} size="medium" {...tID(`news-preference.${index}`)} />
      )}
      emptyIllustration={<NewsLarge width={89} height={89} />}
      onPressPreferences={onPressPreferences}
      onPressShowAll={(items) => navigation.navigate('news-preferences', { items, backLabel })}
    />
  );
}
