import * as v from 'valibot';

import { apiSlice } from '@/store';

export const inboxApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getInboxCount: build.query({
      query: (_: void) => '/notifications/count',
      responseSchema: v.looseObject({ count: v.number() }),
    }),
  }),
});

export const { useGetInboxCountQuery } = inboxApi;
