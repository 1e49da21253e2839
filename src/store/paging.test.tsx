import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import * as v from 'valibot';

import { createTestStore, fakeBackend } from '@/testing';

import { apiSlice, toQuery } from './api';
import { byPageNumber, fromFirstPage, pageOf, type PagedResponse, toPaged } from './paging';

const api = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getWords: build.infiniteQuery<PagedResponse<string>, string, number>({
      query: ({ queryArg, pageParam }) => ({ url: '/words', params: { letter: queryArg, page: pageParam } }),
      infiniteQueryOptions: byPageNumber,
      responseSchema: pageOf(v.string()),
    }),
  }),
});

let store: ReturnType<typeof createTestStore>;
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

let requested: string[];
/** Responses in place of the usual ones, by letter and page; null fails. */
let responses: Record<string, object | null>;

beforeEach(() => {
  requested = [];
  responses = {};
  store = createTestStore();
  fakeBackend({
    '/words': ({ url }) => {
      const query = new URL(url).searchParams;
      const page = Number(query.get('page'));
      const name = `${query.get('letter')}${page}`;
      requested.push(name);
      if (responses[name] === null) return { status: 500, body: {} };
      return { body: responses[name] ?? { items: [name], nextPage: Math.min(page + 1, 3), totalItems: 3 } };
    },
  });
});

async function openList() {
  const { result, rerender } = renderHook(
    (letter: string) => toPaged(api.useGetWordsInfiniteQuery(letter, fromFirstPage), (word) => word),
    { wrapper, initialProps: 'a' },
  );
  const settle = async () => {
    await act(() => new Promise(requestAnimationFrame));
    await waitFor(() => expect(result.current.isFetching).toBe(false));
  };
  const call = async (action: 'nextPage' | 'retry' | 'refetch') => {
    act(() => void result.current[action]());
    await settle();
  };
  await settle();
  return { result, rerender, settle, call };
}

test('joins the pages in order, lists a repeated item once and stops at the last page', async () => {
  responses.a2 = { items: ['a1', 'a2', 42], nextPage: 3 };
  const { result, call } = await openList();
  for (let times = 0; times < 4; times++) await call('nextPage');
  expect(result.current).toMatchObject({ items: ['a1', 'a2', 'a3'], totalItems: 3, status: 'done' });
  expect(requested).toEqual(['a1', 'a2', 'a3']);
});

test('new arguments start at page one, also when their pages are cached', async () => {
  const { result, rerender, settle, call } = await openList();
  await call('nextPage');
  rerender('b');
  expect(result.current).toMatchObject({ items: [], totalItems: undefined, status: 'loading' });
  await settle();
  rerender('a');
  await settle();
  expect(result.current.items).toEqual(['a1']);
  expect(requested).toEqual(['a1', 'a2', 'b1', 'a1']);
});

test('a failed first page is not an empty list, and can be retried', async () => {
  responses.a1 = null;
  const { result, call } = await openList();
  expect(result.current.status).toBe('failed');
  responses.a1 = { items: [] };
  await call('retry');
  expect(result.current.status).toBe('empty');
});

test('a failed later page keeps the rows and is requested again only by a retry', async () => {
  responses.a2 = null;
  const { result, call } = await openList();
  await call('nextPage');
  await call('nextPage');
  expect(result.current).toMatchObject({ items: ['a1'], status: 'done', isFetchNextPageError: true });
  responses = {};
  await call('retry');
  expect(result.current.items).toEqual(['a1', 'a2']);
  expect(requested).toEqual(['a1', 'a2', 'a2']);
});

test('a refresh goes back to page one, and keeps the rows when it fails', async () => {
  const { result, call } = await openList();
  await call('nextPage');
  responses.a1 = null;
  await call('refetch');
  expect(result.current).toMatchObject({ items: ['a1', 'a2'], isError: true, isFetchNextPageError: false });
  responses = {};
  await call('retry');
  expect(result.current.items).toEqual(['a1']);
});

test('a background refetch renews every loaded page', async () => {
  const { result, call, settle } = await openList();
  await call('nextPage');
  responses.a2 = { items: ['new'] };
  act(
    () => void store.dispatch(api.endpoints.getWords.initiate('a', { subscribe: false, forceRefetch: true })),
  );
  await settle();
  expect(result.current.items).toEqual(['a1', 'new']);
});

test.each([
  [{ ids: [12, 7], search: 'chef kok' }, 'ids=12%2C7&search=chef+kok'],
  [{ 'ids[]': ['b', 'a', 'b'], free: false }, 'ids%5B%5D=b&ids%5B%5D=a&free=false'],
  [{ 'ids[]': [], 'tags[]': undefined, ids: [] }, 'ids='],
])('writes %j as %s', (values, query) => expect(toQuery(values)).toBe(query));

test.each([
  [[], []],
  [[null, 'aap'], ['aap']],
  [[null, 3], undefined],
])('reads a page of %j as %j', (items, expected) => {
  const page = v.safeParse(pageOf(v.string()), { items });
  expect(page.success ? page.output.items : undefined).toEqual(expected);
});
