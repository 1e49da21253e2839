import {
  type BaseQueryFn,
  createApi,
  type FetchArgs,
  fetchBaseQuery,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
} from '@reduxjs/toolkit/query/react';

import config from '@/config';
import { REQUEST_TIMEOUT, TimeoutError, withTimeout } from '@/platform/timeout';

import { addDefaultHeaders } from './client';
import { readSettled, type Subject } from './optimistic';
import { getAccessToken, type SessionDispatch } from './session';

/** Seconds for which a response stays cached, unless its endpoint sets `keepUnusedDataFor`. */
export const DEFAULT_LIFETIME = 7 * 24 * 60 * 60;

/**
 * Builds a query string: absent keys left out, keys in the given order. A list is joined by commas, unless its key ends
 * in "[]": that key is repeated for each distinct element.
 */
export function toQuery(values: Record<string, unknown>) {
  const query = new URLSearchParams();
  for (const [key, value] of Object.entries(values)) {
    if (value === undefined || value === null) continue;
    const entries = key.endsWith('[]') && Array.isArray(value) ? new Set(value) : [value];
    for (const entry of entries) query.append(key, String(entry));
  }
  return query.toString();
}

const send = (accessToken?: string) =>
  fetchBaseQuery({
    baseUrl: config.BFA_URL,
    paramsSerializer: toQuery,
    prepareHeaders: (headers, { arg }) => {
      if (accessToken) headers.set('authorization', `Bearer ${accessToken}`);
      return addDefaultHeaders(headers, typeof arg === 'string' ? undefined : arg.body);
    },
  });

type Options = {
  subject?: Subject;
  /** False keeps the endpoint's responses out of the phone's storage. */
  isStored?: boolean;
};
type BaseQuery = BaseQueryFn<string | FetchArgs, unknown, FetchBaseQueryError, Options, FetchBaseQueryMeta>;

/** Waits for a valid token and gives up after 30 seconds. Uploads and downloads set a `timeout` beside their `url`. */
const requestOnce: BaseQuery = async (arg, api, extraOptions) => {
  const { timeout = REQUEST_TIMEOUT, ...request }: FetchArgs = typeof arg === 'string' ? { url: arg } : arg;
  try {
    return await withTimeout(
      async (signal) => {
        const accessToken = await (api.dispatch as SessionDispatch)(getAccessToken());
        return send(accessToken)(request, { ...api, signal }, extraOptions);
      },
      timeout,
      api.signal,
    );
  } catch (error) {
    return {
      error: {
        status: error instanceof TimeoutError ? 'TIMEOUT_ERROR' : 'FETCH_ERROR',
        error: String(error),
      },
    };
  }
};

const baseQuery: BaseQuery = (arg, api, options: Options = {}) => {
  const run = async () => requestOnce(arg, api, options);
  return options.subject ? readSettled(options.subject, run) : run();
};

/**
 * The one request cache, into which each feature injects its endpoints. Cached responses stay readable offline, so
 * endpoints whose responses nobody returns to (searches, further pages) set a short `keepUnusedDataFor`.
 */
export const apiSlice = createApi({
  reducerPath: 'api',
  baseQuery,
  tagTypes: ['LibraryAccounts', 'LibraryActivities', 'News'],
  keepUnusedDataFor: DEFAULT_LIFETIME,
  // A response older than a minute shows at once and is refetched.
  refetchOnMountOrArgChange: 60,
  // The error names the endpoint only: the response may hold personal data.
  catchSchemaFailure: (_, { endpoint }) => ({
    status: 'CUSTOM_ERROR' as const,
    error: `Unreadable response of ${endpoint}`,
  }),
  endpoints: () => ({}),
});

type Definition = { keepUnusedDataFor?: number; extraOptions?: Options };

/** What an endpoint sets for its responses; nothing when it isn't injected yet. */
export function definitionOf(endpointName = '') {
  let found: Definition = {};
  if (!(endpointName in apiSlice.endpoints)) return found;
  // The only public access to an endpoint's definition. This changes nothing.
  const read = (definition: Definition) => void (found = definition);
  apiSlice.enhanceEndpoints({ endpoints: { [endpointName]: read } });
  return found;
}
