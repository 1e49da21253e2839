/*
 * Shows the news items handed over in the route as a list of teasers; without route parameters,
 * the list gets undefined as its items.
 */
import { PreferencesList } from '@/components';
import type { ScreenProps } from '@/routes/navigation';
import { tID } from '@/shared/testId';

import { NewsTeaser } from '../components/NewsTeaser';

export const ShowAllNewsPreferences = ({ route }: ScreenProps<'news-preferences'>) => (
  <PreferencesList
    namespace="news"
    items={route.params?.items}
    renderRow={(item, index) => <NewsTeaser item={item} {...tID(`news-overview.${index}`)} />}
    {...tID('news-overview.list')}
  />
);
