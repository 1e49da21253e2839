import * as v from 'valibot';

import { uniqueBy } from '@/shared/lists';
import { lenient, listOf } from '@/shared/responseSchema';

export type PagedResponse<Item> = {
  items: Item[];
  /** On the last page it is absent, 0 or not greater than the requested page. */
  nextPage?: number;
  currentPage?: number;
  totalItems?: number;
};

/** The response schema of one page. */
export const pageOf = <Item extends v.GenericSchema>(item: Item) =>
  v.object({
    items: listOf(item),
    nextPage: lenient(v.number()),
    currentPage: lenient(v.number()),
    totalItems: lenient(v.number()),
  }) as v.GenericSchema<PagedResponse<v.InferOutput<Item>>>;

/** The `infiniteQueryOptions` of every paged endpoint. */
export const byPageNumber = {
  initialPageParam: 1,
  getNextPageParam: ({ nextPage = 0 }: { nextPage?: number }, _pages: unknown, page: number) =>
    nextPage > page ? page + 1 : undefined,
};

/**
 * The hook options of every paged list: a new list, new arguments and a refresh request page one and drop the later
 * pages. A background refetch is not affected: it renews all loaded pages, so the list keeps its length.
 */
export const fromFirstPage = { refetchOnMountOrArgChange: true, refetchCachedPages: false };

type InfiniteResult<Item> = {
  currentData?: { pages: PagedResponse<Item>[] };
  originalArgs?: unknown;
  isFetching: boolean;
  isError: boolean;
  hasNextPage: boolean;
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
  fetchNextPage(): unknown;
  refetch(): unknown;
};

export type Paged<Item> = ReturnType<typeof toPaged<Item>>;

/** Joins the pages of an infinite query. With `idOf`, an item that moved on to the next page is listed once. */
export function toPaged<Item>(query: InfiniteResult<Item>, idOf?: (item: Item) => unknown) {
  const { isFetching, isError, isFetchingNextPage, isFetchNextPageError } = query;
  const pages = query.currentData?.pages;
  const all = pages?.flatMap((page) => page.items) ?? [];
  const items = idOf ? uniqueBy(all, idOf) : all;

  function status() {
    if (items.length > 0) return 'done';
    if (isError) return 'failed';
    return pages && !isFetching ? 'empty' : 'loading';
  }

  return {
    items,
    /** "done" whenever there are items, also while a later request runs or after it has failed. */
    status: status(),
    totalItems: pages?.at(-1)?.totalItems,
    /** Changes with the arguments. */
    queryKey: JSON.stringify(query.originalArgs),
    isFetching,
    isError,
    isFetchingNextPage,
    isFetchNextPageError,
    /** Does nothing after a failed page, or a list at its end would request it in a loop: see `retry`. */
    nextPage() {
      if (query.hasNextPage && !isFetching && !isFetchNextPageError) query.fetchNextPage();
    },
    /** Goes back to a fresh first page. */
    refetch: async () => void (await query.refetch()),
    /** Repeats the request that failed. */
    retry: () => void (isFetchNextPageError ? query.fetchNextPage() : query.refetch()),
  } as const;
}

type PlainResult = { currentData?: unknown; isFetching: boolean; isError: boolean; refetch(): unknown };

/**
 * Gives a list without pages the states of a paged one. A refetch doesn't change them. `search` is what the citizen has
 * searched for on the phone.
 */
export function asOnePage<Item>(query: PlainResult, items: Item[], search?: string) {
  const hasData = !!query.currentData;
  return toPaged({
    currentData: hasData ? { pages: [{ items }] } : undefined,
    originalArgs: search,
    isFetching: !hasData && query.isFetching,
    isError: !hasData && query.isError && !query.isFetching,
    refetch: query.refetch,
    hasNextPage: false,
    isFetchingNextPage: false,
    isFetchNextPageError: false,
    fetchNextPage() {},
  });
}
