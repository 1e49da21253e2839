export type NewsRouteParams = {
  'news-overview': undefined;
  'news-detail': { newsId: string };
  'local-news-detail': undefined;
  'news-preferences': undefined;
};
