import * as v from 'valibot';

import { kestria } from '@/config';
import { type NewsItem, newsItem } from '@/shared/records/news';
import { listOf } from '@/shared/responseSchema';
import { apiSlice, byPageNumber, fromFirstPage, type PagedResponse, pageOf, toPaged } from '@/store';

import { type NewsArticle, newsArticle } from './article';

const newsCategory = v.object({ category: v.string(), label: v.string() });
export type NewsCategory = v.InferOutput<typeof newsCategory>;

export type NewsQuery = {
  /** Only the region's id has an effect. */
  tenants?: string[];
  categories?: string[];
  /** yyyy-MM-dd */
  start?: string;
  end?: string;
};
type PageQuery = NewsQuery & { page?: number };

const LIFETIME = 60;

const pageRequest = ({ tenants = [], categories, start, end, page = 1 }: PageQuery) => ({
  url: 'v1/news',
  params: { governmentFilter: tenants.includes(kestria), 'categories[]': categories, start, end, page },
});

const newsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** One page, for teasers. With its own cache entry, a teaser's refetch never shortens the list. */
    getNews: build.query<PagedResponse<NewsItem>, PageQuery>({
      query: pageRequest,
      responseSchema: pageOf(newsItem),
      providesTags: ['News'],
      keepUnusedDataFor: LIFETIME,
    }),
    getNewsPages: build.infiniteQuery<PagedResponse<NewsItem>, NewsQuery, number>({
      query: ({ queryArg, pageParam }) => pageRequest({ ...queryArg, page: pageParam }),
      infiniteQueryOptions: byPageNumber,
      responseSchema: pageOf(newsItem),
      providesTags: ['News'],
      keepUnusedDataFor: LIFETIME,
    }),
    getNewsById: build.query<NewsArticle, { id: string }>({
      query: ({ id }) => `/news/${encodeURIComponent(id)}`,
      responseSchema: newsArticle,
    }),
    getNewsCategories: build.query<NewsCategory[], void>({
      query: () => ({ url: '/news/categories', params: { includeMain: true } }),
      responseSchema: listOf(newsCategory),
    }),
  }),
});

export const { useGetNewsQuery, useGetNewsByIdQuery, useGetNewsCategoriesQuery } = newsApi;
const { useGetNewsPagesInfiniteQuery } = newsApi;

/** A newly published item pushes the last one of each page on to the next; it is listed once. */
export const useInfiniteNewsQuery = (query: NewsQuery) =>
  toPaged(useGetNewsPagesInfiniteQuery(query, fromFirstPage), (item) => item.link || item.guid);
