import type { NewsRouteParams } from '@/routes/params/news';

import { archive } from '../../local-backend/world/news.ts';
import type { Samples } from './types.ts';

const items = archive().slice(0, 5);

export const news: Samples<keyof NewsRouteParams> = {
  'news-detail': { params: { newsId: 'fietssnelweg' } },
  'local-news-detail': { params: { news: items[1]! } },
  'news-preferences': { params: { items } },
};
