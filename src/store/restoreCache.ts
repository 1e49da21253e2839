import type { QueryCacheKey } from '@reduxjs/toolkit/query';
import * as v from 'valibot';

import { isRecord } from '@/config';
import { lenient, listOf } from '@/shared/responseSchema';

import { apiSlice, DEFAULT_LIFETIME } from './api';
import type { RootState } from './reducer';
import type { AppStore } from './store';

type Cache = RootState['api'];

/** A cached response as `persistence.ts` stores it. Tags and lifetime go along because endpoints load lazily. */
const storedQuery = v.looseObject({
  status: v.literal('fulfilled'),
  endpointName: v.string(),
  fulfilledTimeStamp: v.number(),
  data: v.unknown(),
  lifetime: lenient(v.number()),
  tags: lenient(listOf(v.object({ type: v.string(), id: v.optional(v.union([v.string(), v.number()])) }))),
});

const millisecondsLeft = (query: { fulfilledTimeStamp?: number; lifetime?: number }) =>
  (query.fulfilledTimeStamp ?? 0) + (query.lifetime ?? DEFAULT_LIFETIME) * 1000 - Date.now();

/** The request cache with the stored responses that are readable and have not expired, and with their tags. */
export function restoreCache(empty: Cache, stored: unknown): Cache {
  let cache = empty;
  const queries: Record<string, unknown> = {};
  const entries = isRecord(stored) && isRecord(stored.queries) ? Object.entries(stored.queries) : [];
  for (const [key, entry] of entries) {
    const { success, output } = v.safeParse(storedQuery, entry);
    if (!success || millisecondsLeft(output) <= 0) continue;
    const { tags, ...query } = output;
    queries[key] = query;
    if (!tags?.length) continue;
    const provided = { queryCacheKey: key as QueryCacheKey, providedTags: tags };
    cache = apiSlice.reducer(cache, apiSlice.internalActions.updateProvidedBy([provided]));
  }
  return { ...cache, queries: queries as Cache['queries'] };
}

/** The longest delay that `setTimeout` accepts. */
const maxDelay = 2 ** 31 - 1;

/** Removes each restored response when its lifetime ends. The cache only does so for those a screen has read. */
export function expireRestoredResponses({ dispatch, getState }: AppStore) {
  for (const [key, restored] of Object.entries(getState().api.queries)) {
    const expire = () => {
      const isUnchanged = getState().api.queries[key] === restored;
      if (!isUnchanged || dispatch(apiSlice.util.getMiddlewareState())?.getSubscriptionCount(key)) return;
      dispatch(apiSlice.internalActions.removeQueryResult({ queryCacheKey: key as QueryCacheKey }));
    };
    if (restored) setTimeout(expire, Math.min(millisecondsLeft(restored), maxDelay));
  }
}
