import * as v from 'valibot';

import { apiSlice } from '@/store';

const redirect = v.nullable(v.looseObject({ fallback: v.nullish(v.string()) }));

const toUrl = (response: v.InferOutput<typeof redirect>) => response?.fallback || null;

/** The tenant's external URLs for appointments and reports, if it has any. */
const servicesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getAppointmentsRedirect: build.query<string | null, void>({
      query: () => '/appointment/redirect',
      rawResponseSchema: redirect,
      transformResponse: toUrl,
      keepUnusedDataFor: 1,
      extraOptions: { isStored: false },
    }),
    getReportsRedirect: build.query<string | null, void>({
      query: () => '/report/redirect',
      rawResponseSchema: redirect,
      transformResponse: toUrl,
      keepUnusedDataFor: 1,
    }),
  }),
});

export const { useGetAppointmentsRedirectQuery, useGetReportsRedirectQuery } = servicesApi;
