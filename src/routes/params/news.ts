import type { NewsItem } from '@/shared/records/news';

export type NewsRouteParams = {
  'news-overview': undefined;
  'news-detail': { newsId: string };
  'local-news-detail': { news: NewsItem };
  'news-preferences': { items?: NewsItem[] };
};
