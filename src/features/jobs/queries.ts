import { fromFirstPage, toPaged, useUser } from '@/store';

import { useGetJobPagesInfiniteQuery } from './api';
import {
  type JobFilterState,
  type JobQuery,
  parseFilterStateToQuery,
  withoutEmptyValues,
} from './filterState';

/** The query for a filter state, near the citizen's address if there is one. */
export function useJobQuery(state: JobFilterState): JobQuery {
  const { address } = useUser();
  return { ...parseFilterStateToQuery(state), postalCode: address?.postalCode };
}

export function useInfiniteJobsQuery(query: JobQuery) {
  return toPaged(useGetJobPagesInfiniteQuery(withoutEmptyValues(query), fromFirstPage));
}
