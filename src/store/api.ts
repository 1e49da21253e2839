import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';

import config from '@/config';

import { customFetch } from './client';
import type { UserState } from './slices/user';

const day = 24 * 60 * 60;

/** Writes a query: absent keys left out, lists joined by commas, keys in the given order. */
export function toQuery(values: Record<string, unknown>) {
  const query = new URLSearchParams();
  for (const [key, value] of Object.entries(values)) {
    if (value !== undefined && value !== null) query.append(key, String(value));
  }
  return query.toString();
}

const baseQuery = fetchBaseQuery({
  baseUrl: config.BFA_URL,
  fetchFn: customFetch,
  paramsSerializer: toQuery,
  prepareHeaders: (headers, { getState }) => {
    const accessToken = (getState() as { user: UserState }).user.auth?.accessToken;
    if (accessToken) headers.set('authorization', `Bearer ${accessToken}`);
  },
});

/**
 * The one request cache, into which each feature injects its endpoints. What was seen last stays readable offline:
 * endpoints whose answers nobody returns to (searches, further pages) set a short `keepUnusedDataFor`.
 */
export const apiSlice = createApi({
  reducerPath: 'api',
  baseQuery,
  tagTypes: ['LibraryAccounts', 'LibraryActivities', 'News'],
  keepUnusedDataFor: 7 * day,
  // An answer older than a minute shows at once and is fetched anew.
  refetchOnMountOrArgChange: 60,
  // The error names the endpoint only: the response may hold personal data.
  catchSchemaFailure: (_, { endpoint }) => ({
    status: 'CUSTOM_ERROR' as const,
    error: `Unreadable response of ${endpoint}`,
  }),
  endpoints: () => ({}),
});
