import { LocalNewsDetail } from '@/features/news/screens/LocalNewsDetail';
import { NewsDetail } from '@/features/news/screens/NewsDetail';
import { NewsOverview } from '@/features/news/screens/NewsOverview';
import { ShowAllNewsPreferences } from '@/features/news/screens/ShowAllNewsPreferences';
import type { NewsRouteParams } from '@/routes/params/news';

import type { Screens } from '../Stack';

export const newsScreens: Screens<keyof NewsRouteParams> = {
  'news-overview': { getComponent: () => NewsOverview },
  'news-detail': { getComponent: () => NewsDetail },
  'local-news-detail': { getComponent: () => LocalNewsDetail },
  'news-preferences': { getComponent: () => ShowAllNewsPreferences },
};
