/*
 * Holds the search, sort and chosen filter items of the vacancy list and turns them into a request
 * query. The reducer makes each new state from an action. The state keeps whole items, so their
 * labels remain at hand for display, while the query takes just their ids.
 */
import { toggleValue } from '@/shared/lists';
import type { JobFilterItem, JobFilterKey, JobFilters } from '@/shared/records/jobs';

export type JobSort = 'RELEVANCE' | 'PUBLICATION_DATE';

export type JobFilterState = { filters: JobFilters; sort?: JobSort; search?: string };

export type JobFilterAction =
  | { type: 'toggleValue'; key: JobFilterKey; value: JobFilterItem }
  | { type: 'sort'; value: JobSort }
  | { type: 'setSearch'; value: string }
  | { type: 'clear' }
  | { type: 'setState'; value: JobFilterState };

export type JobQuery = { search?: string; sort?: JobSort; postalCode?: string } & {
  [Key in JobFilterKey]?: JobFilterItem['id'][];
};

export function filterReducer(state: JobFilterState, action: JobFilterAction): JobFilterState {
  switch (action.type) {
    case 'toggleValue': {
      const { key, value } = action;
      // Items are matched by id, so a stored item with another label is still removed. A group
      // emptied this way stays as `[]`.
      const items = toggleValue(value, state.filters[key] ?? [], ({ id }) => id === value.id);
      return { ...state, filters: { ...state.filters, [key]: items } };
    }
    case 'sort':
      return { ...state, sort: action.value };
    case 'setSearch':
      return { ...state, search: action.value };
    // Search and sort survive, so a caller that wants an empty search must set it separately.
    case 'clear':
      return { ...state, filters: {} };
    case 'setState':
      return action.value;
  }
}

const groupsOf = (filters: JobFilters) => Object.entries(filters) as [JobFilterKey, JobFilterItem[]][];

export const chosenItems = (filters: JobFilters) =>
  groupsOf(filters).flatMap(([key, items]) => items.map((item) => ({ key, item })));

export const parseFilterStateToQuery = ({ search, sort, filters }: JobFilterState): JobQuery => ({
  search,
  sort,
  ...Object.fromEntries(groupsOf(filters).map(([key, items]) => [key, items.map(({ id }) => id)])),
});

/**
 * Works by length, which suits both strings and id arrays: undefined, `''` and `[]` drop out,
 * while `[7]` stays.
 */
export const withoutEmptyValues = (query: JobQuery): JobQuery =>
  Object.fromEntries(Object.entries(query).filter(([, value]) => value?.length));
