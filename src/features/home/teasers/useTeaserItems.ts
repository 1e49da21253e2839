import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

const SHOWN_ITEMS = 2;

type Query<Item> = {
  /** The latest response, which may be for earlier arguments. */
  data?: { items: Item[] };
  currentData?: { items: Item[] };
  isUninitialized: boolean;
  isFetching: boolean;
  isError: boolean;
  refetch: () => unknown;
};

export type TeaserStatus = 'loading' | 'failed' | 'empty' | 'done';

/** True when the citizen has preferences and the backend has nothing that matches them. */
export const matchesNothing = (preferences: Record<string, string[]>, { data }: Query<unknown>) =>
  data?.items.length === 0 && Object.values(preferences).some((chosen) => chosen.length > 0);

function statusOf({ data, currentData, isFetching, isError }: Query<unknown>): TeaserStatus {
  if (data?.items.length) return 'done';
  if (isError) return 'failed';
  return isFetching && !currentData ? 'loading' : 'empty';
}

/** What a teaser shows: the `preferred` items, or those of `fallback` unless it is skipped. Refetches on focus. */
export function useTeaserItems<Item>(preferred: Query<Item>, fallback: Query<Item>) {
  const isFocused = useIsFocused();
  const refetch = useEffectEvent(() => {
    for (const query of [preferred, fallback]) if (!query.isUninitialized) query.refetch();
  });
  useEffect(() => {
    if (isFocused) refetch();
  }, [isFocused]);

  const shown = fallback.isUninitialized ? preferred : fallback;
  return { items: shown.data?.items.slice(0, SHOWN_ITEMS) ?? [], status: statusOf(shown) };
}
