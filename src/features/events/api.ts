/*
 * Adds the requests for events and their terms to the shared API slice. Both event endpoints build
 * their request with `pageRequest` and validate with the same schema, so a new filter reaches
 * teasers and the full list alike.
 */
import * as v from 'valibot';

import { type EventItem, eventItem } from '@/shared/records/events';
import { listOf } from '@/shared/responseSchema';
import { apiSlice, byPageNumber, fromFirstPage, type PagedResponse, pageOf, toPaged } from '@/store';

const eventTerm = v.object({ id: v.string(), label: v.string() });
export type EventTerm = v.InferOutput<typeof eventTerm>;

export type EventsQuery = {
  postalCode?: string;
  /** yyyy-MM-dd */
  dateFrom?: string;
  dateTo?: string;
  termIds?: string[];
  uitpas?: boolean;
  free?: boolean;
  audience?: string[];
  query?: string;
};
type PageQuery = EventsQuery & { page?: number };

/**
 * Renames the two lists to keys with `[]` and passes other filters unchanged. Without a page it
 * asks for the first: `{ free: true }` is sent with `page: 1`.
 */
const pageRequest = ({ termIds, audience, page = 1, ...rest }: PageQuery) => ({
  url: '/uitdatabank/events',
  params: { ...rest, 'termIds[]': termIds, 'audience[]': audience, page },
});

export const eventsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getEventTypes: build.query<EventTerm[], void>({
      query: () => '/uitdatabank/terms',
      responseSchema: listOf(eventTerm),
    }),
    /** One page, for teasers. With its own cache entry, a teaser's refetch never shortens the list. */
    getEvents: build.query<PagedResponse<EventItem>, PageQuery>({
      query: pageRequest,
      responseSchema: pageOf(eventItem),
      keepUnusedDataFor: 0,
    }),
    getEventPages: build.infiniteQuery<PagedResponse<EventItem>, EventsQuery, number>({
      // The page stays out of `queryArg`, so all pages for one set of filters share a cache entry.
      query: ({ queryArg, pageParam }) => pageRequest({ ...queryArg, page: pageParam }),
      infiniteQueryOptions: byPageNumber,
      responseSchema: pageOf(eventItem),
      keepUnusedDataFor: 0,
    }),
  }),
});

export const { useGetEventTypesQuery, useGetEventsQuery } = eventsApi;
/**
 * Kept private so that callers use the wrapper below, which supplies `fromFirstPage` and converts
 * the result.
 */
const { useGetEventPagesInfiniteQuery } = eventsApi;

export const useInfiniteEventsQuery = (query: EventsQuery) =>
  toPaged(useGetEventPagesInfiniteQuery(query, fromFirstPage));
