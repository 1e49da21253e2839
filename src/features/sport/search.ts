import type { Named } from './records';

const SHORTEST_QUERY = 3;

/** The `name` query parameter of a list request. */
export const nameQuery = (search: string) => (search.length >= SHORTEST_QUERY ? search : '');

export const withNameContaining = <Item extends Named>(items: Item[], search: string) =>
  items.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()));
