import { isCollecting } from '@/platform/crash';
import { openStore } from '@/platform/storage';
import { createTestStore, fakeBackend, signedIn } from '@/testing';

import { apiSlice } from './api';
import { createStateWriter, readState } from './persistence';
import { expireRestoredResponses } from './restoreCache';
import { restoreState } from './restoreState';
import { addMessageChat7368 } from './slices/chat';
import { logout } from './slices/user';
import type { AppStore } from './store';

const { news, search, pages } = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    news: build.query<string, void>({ query: () => '/text', providesTags: ['News'] }),
    search: build.query<string, void>({ query: () => '/text', keepUnusedDataFor: 60 }),
    pages: build.infiniteQuery<string, void, number>({
      query: ({ pageParam }) => `/page/${pageParam}`,
      infiniteQueryOptions: { initialPageParam: 1, getNextPageParam: (_page, _pages, last) => last + 1 },
    }),
  }),
}).endpoints;

let backend: ReturnType<typeof fakeBackend>;
beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true });
  backend = fakeBackend({
    '/text': { body: 'old' },
    '/page/1': { body: 'one' },
    '/page/2': { body: 'two' },
    '/page/3': { body: 'three' },
  });
});

function restart(store: AppStore, secondsLater = 0) {
  const storage = openStore('restart');
  createStateWriter(storage)(store.getState());
  jest.setSystemTime(Date.now() + secondsLater * 1000);
  return createTestStore(readState(storage) as Record<string, object>);
}

const cachedKeys = (store: AppStore) => Object.keys(store.getState().api.queries);

test.each([
  ['api', { queries: null, provided: 3 }],
  ['api', { queries: { 'news(undefined)': null, 'search(undefined)': { status: 'fulfilled' } } }],
  ['notificationSettings', { recycling: { dayBefore: null }, ebox: { enabled: true } }],
  ['notificationSettings', { deviceTokens: [] }],
  ['messages', { shown: 'a' }],
  ['user', { auth: { accessToken: 5 } }],
] as const)('a stored %s of %j resets only that slice', (name, slice) => {
  const state = restoreState({ [name]: slice, galdrum: { active: true } });
  expect(state[name]).toEqual(restoreState({})[name]);
  expect(state.galdrum.active).toBe(true);
});

test('a restored response keeps its tags, also over a second restart', async () => {
  const before = createTestStore();
  await before.dispatch(news.initiate());
  const store = restart(restart(before));
  backend.routes['/text'] = { body: 'new' };
  expect((await store.dispatch(news.initiate())).data).toBe('old');
  store.dispatch(apiSlice.util.invalidateTags(['News']));
  await Promise.all(store.dispatch(apiSlice.util.getRunningQueriesThunk()));
  expect(news.select()(store.getState()).data).toBe('new');
});

test('a restored response keeps its lifetime', async () => {
  const before = createTestStore();
  await Promise.all([before.dispatch(news.initiate()), before.dispatch(search.initiate())]);
  const store = restart(before, 30);
  expireRestoredResponses(store);
  expect(cachedKeys(store)).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(31_000);
  expect(cachedKeys(store)).toEqual(['news(undefined)']);
  expect(cachedKeys(restart(before))).toEqual(['news(undefined)']);
  expect(cachedKeys(restart(before, 8 * 24 * 60 * 60))).toEqual([]);
});

test('a paged list continues after a restart, also when a page was loading', async () => {
  const nextPage = () => pages.initiate(undefined, { direction: 'forward' });
  const before = createTestStore();
  await before.dispatch(pages.initiate());
  await before.dispatch(nextPage());
  void before.dispatch(nextPage());
  const store = restart(before);
  expect(pages.select()(store.getState())).toMatchObject({ hasNextPage: true, isFetchingNextPage: false });
  expect((await store.dispatch(nextPage())).data?.pages).toEqual(['one', 'two', 'three']);
});

test('a long paged list is stored up to its fifth page, and continues from there', async () => {
  const nextPage = () => pages.initiate(undefined, { direction: 'forward' });
  for (const page of [4, 5, 6, 7]) backend.routes[`/page/${page}`] = { body: `page ${page}` };
  const before = createTestStore();
  await before.dispatch(pages.initiate());
  for (let page = 2; page <= 7; page++) await before.dispatch(nextPage());
  const { data } = await restart(before).dispatch(nextPage());
  expect(data?.pages.slice(4)).toEqual(['page 5', 'page 6']);
});

test('signing out leaves no cached response and no chat, in memory or in storage', async () => {
  const store = createTestStore({ user: signedIn() });
  await store.dispatch(news.initiate());
  store.dispatch(
    addMessageChat7368({ _id: 1, text: 'Mijn dossier', createdAt: 1, user: { _id: 'CITIZEN' } }),
  );
  expect(cachedKeys(restart(store))).toHaveLength(1);
  await store.dispatch(logout());
  for (const after of [store, restart(store)]) {
    expect([cachedKeys(after), after.getState().chat_7368.messages]).toEqual([[], []]);
  }
});

test('the app encrypts its state, and collects nothing before consent', () => {
  expect(isCollecting()).toBe(false);
  jest.isolateModules(() => {
    const opened = jest.spyOn(jest.requireMock('@/platform/storage'), 'openEncryptedStore');
    jest.requireActual('./store');
    expect(opened).toHaveBeenCalledWith('state');
  });
});

test('a damaged session takes the cached responses, the chat and the cookies with it, and nothing else', async () => {
  const before = createTestStore({ galdrum: { active: true }, chat_7368: { messages: [{ _id: 1 }] } });
  await before.dispatch(news.initiate());
  const storage = openStore('state');
  createStateWriter(storage)(before.getState());
  storage.set('slice/user', '{"auth":');
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  await jest.isolateModulesAsync(async () => {
    const cookies = jest.spyOn(jest.requireActual('@/platform/cookies'), 'clearCookies');
    const { store } = jest.requireActual('./store') as { store: AppStore };
    await new Promise(setImmediate);
    const { galdrum, chat_7368 } = store.getState();
    expect([galdrum.active, chat_7368.messages, cachedKeys(store)]).toEqual([true, [], []]);
    expect(cookies).toHaveBeenCalled();
  });
});
