import { useState } from 'react';

import { useConnectionContext } from '@/shared/connection';
import { useLumexThemesQuery } from '@/store';

/** Returns a function from a theme code to its name, or "" for an unknown theme. */
export function useThemeName() {
  const { data: themes } = useLumexThemesQuery();
  return (code: string) => themes?.find((theme) => theme.code === code)?.name ?? '';
}

type Query = { currentData?: unknown; isError: boolean; error?: object };

/** Whether the alert replaces the rows. A backend error hides cached rows too; a lost connection doesn't. */
export function useHasFailed({ currentData, isError, error }: Query) {
  const { offline } = useConnectionContext();
  const isUnreachable = offline || (!!error && 'status' in error && error.status === 'FETCH_ERROR');
  return isError && !(currentData && isUnreachable);
}

export type FilterState<Filter> = ReturnType<typeof useFilterState<Filter>>;

/** A list's filter. `preset` applies only at the start: clearing removes it too. */
export function useFilterState<Filter>(cleared: Filter, preset: Partial<Filter>) {
  const [filter, setFilter] = useState<Filter>({ ...cleared, ...preset });
  return {
    filter,
    setFilter,
    change: (changes: Partial<Filter>) => setFilter({ ...filter, ...changes }),
    clear: () => setFilter(cleared),
  };
}
