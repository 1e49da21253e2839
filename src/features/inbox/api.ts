import { apiSlice } from '@/store';

export const inboxApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getInboxCount: build.query<{ count: number }, void>({ query: () => '/notifications/count' }),
  }),
});

export const { useGetInboxCountQuery } = inboxApi;
