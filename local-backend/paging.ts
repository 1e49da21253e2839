import type { PagedResponse } from '@/store/paging';

import { Refusal } from './routing.ts';

/** The page of a list that the query's `page` asks for, counted from 1. */
export function requestedPage<Item>(all: Item[], query: URLSearchParams, pageSize = 24): PagedResponse<Item> {
  const currentPage = Number(query.get('page') ?? 1);
  if (!Number.isInteger(currentPage) || currentPage < 1) throw new Refusal(400, 'Invalid page');
  const end = currentPage * pageSize;
  return {
    items: all.slice(end - pageSize, end),
    currentPage,
    nextPage: end < all.length ? currentPage + 1 : undefined,
    totalItems: all.length,
  };
}

/** Cuts a list to `size`, or fills it up with copies of its items. `row` counts from 1. */
export const withSize = <Item>(items: Item[], size = items.length, copy: (item: Item, row: number) => Item) =>
  Array.from({ length: size }, (_, index) => items[index] ?? copy(items[index % items.length]!, index + 1));
