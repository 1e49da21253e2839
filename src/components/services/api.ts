import { apiSlice } from '@/store';

type Redirect = { fallback?: string | null };

const toAddress = (answer: Redirect | null) => answer?.fallback || null;

/** Addresses of the outside pages where a tenant takes appointments and reports, for tenants that have them. */
const servicesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getAppointmentsRedirect: build.query<string | null, void>({
      query: () => '/appointment/redirect',
      transformResponse: toAddress,
      keepUnusedDataFor: 1,
    }),
    getReportsRedirect: build.query<string | null, void>({
      query: () => '/report/redirect',
      transformResponse: toAddress,
      keepUnusedDataFor: 1,
    }),
  }),
});

export const { useGetAppointmentsRedirectQuery, useGetReportsRedirectQuery } = servicesApi;
