/*
 * Runs series of actions through the reducer and compares the resulting query string, so that
 * state changes and query building are tested together.
 */
import { toQuery } from '@/store/api';

import {
  filterReducer,
  type JobFilterAction,
  type JobFilterState,
  parseFilterStateToQuery,
  withoutEmptyValues,
} from './filterState';

const start: JobFilterState = { filters: {}, sort: 'RELEVANCE' };
/**
 * The label can differ while the id stays the same, which lets a case show that a toggle looks at
 * the id alone.
 */
const contract = (id: number, label = 'Vast'): JobFilterAction => ({
  type: 'toggleValue',
  key: 'contractTypeIds',
  value: { id, label },
});
const search = (value: string): JobFilterAction => ({ type: 'setSearch', value });
const queryAfter = (actions: JobFilterAction[]) =>
  parseFilterStateToQuery(actions.reduce(filterReducer, start));

// `%2C` is an encoded comma: the ids of a group share one parameter. An emptied group still gives
// `contractTypeIds=` at this stage.
test.each<[string, JobFilterAction[], string]>([
  [
    'ids keep the order of choice',
    [contract(7), contract(12), contract(1)],
    'sort=RELEVANCE&contractTypeIds=7%2C12%2C1',
  ],
  [
    'an item is removed by its id alone',
    [contract(7), contract(7, 'Ander')],
    'sort=RELEVANCE&contractTypeIds=',
  ],
  [
    'clearing keeps the sort and the search',
    [search('chef kok'), { type: 'sort', value: 'PUBLICATION_DATE' }, contract(7), { type: 'clear' }],
    'search=chef+kok&sort=PUBLICATION_DATE',
  ],
])('%s', (_, actions, expected) => {
  expect(toQuery(queryAfter(actions))).toBe(expected);
});

// Toggling 7 twice leaves an empty list, not a missing key, so there is something to leave out.
test('the paged request leaves out an empty search and emptied lists', () => {
  expect(toQuery(withoutEmptyValues(queryAfter([search(''), contract(7), contract(7)])))).toBe(
    'sort=RELEVANCE',
  );
});
