import * as v from 'valibot';

import { apiSlice } from '@/store';

const redirect = v.nullable(v.looseObject({ fallback: v.nullish(v.string()) }));

const toUrl = (response: v.InferOutput<typeof redirect>) => response?.fallback || null;

/** URLs of the outside pages where a tenant takes appointments and reports, for tenants that have them. */
const servicesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getAppointmentsRedirect: build.query<string | null, void>({
      query: () => '/appointment/redirect',
      rawResponseSchema: redirect,
      transformResponse: toUrl,
      keepUnusedDataFor: 1,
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
