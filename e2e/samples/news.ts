import type { NewsRouteParams } from '@/routes/params/news';

import type { Samples } from './types.ts';

export const news: Samples<keyof NewsRouteParams> = {
  'news-detail': { params: { newsId: '1' } },
};
