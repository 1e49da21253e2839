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
