import { openStore } from '@/platform/storage';

import { createStateWriter, readState } from './persistence';
import { restoreState } from './restoreState';

const store = openStore('persistence test');
const read = (text: string) => {
  store.set('root', text);
  return readState(store);
};

const save = (state: Parameters<ReturnType<typeof createStateWriter>>[0]) => {
  createStateWriter(store)(state);
  return readState(store);
};

beforeEach(() => store.clear());
afterEach(() => jest.restoreAllMocks());

const answer = (data: string, fulfilledTimeStamp = 1) => ({ status: 'fulfilled', fulfilledTimeStamp, data });
const failure = { status: 'rejected', error: { status: 'FETCH_ERROR' } };

test('successful responses are restored after a restart; failed ones are not', () => {
  const queries = {
    'getInbox(undefined)': answer('post'),
    'getNews(1)': { ...answer('read in the train'), ...failure },
    'getNews(2)': { ...answer('renewed just now'), status: 'pending' },
    'getNews(3)': failure,
  };
  const state = { user: { canUseAddress: 'ask' }, api: { queries, subscriptions: { a: 1 } } };
  expect(save(state)).toEqual({
    user: { canUseAddress: 'ask' },
    api: {
      queries: {
        'getInbox(undefined)': answer('post'),
        'getNews(1)': answer('read in the train'),
        'getNews(2)': answer('renewed just now'),
      },
    },
  });
});

test('over the size limit the newest responses are kept, in the order in which lists read them', () => {
  const queries = Object.fromEntries(
    Array.from({ length: 12 }, (_, page) => [`getEvents(${page})`, answer('x'.repeat(100_000), page + 1)]),
  );
  const text = JSON.stringify(
    save({ api: { queries: { ...queries, huge: answer('x'.repeat(1_000_000), 99) } } }),
  );
  expect(text.length).toBeLessThan(1_000_000);
  expect(text.match(/getEvents\(\d+/g)).toEqual([5, 6, 7, 8, 9, 10, 11].map((page) => `getEvents(${page}`));
});

const news = { ...answer('news'), requestId: 'first' };
const saved = { user: { name: 'Anna' }, app: { seenModals: [] }, api: { queries: { news } } };

test.each([
  ['nothing', saved, []],
  ['a slice', { ...saved, user: { name: 'Bert' } }, ['slice/user']],
  [
    'a pending refetch',
    { ...saved, api: { queries: { news: { ...news, status: 'pending', requestId: 'next' } } } },
    [],
  ],
  ['a newer response', { ...saved, api: { queries: { news: answer('newer', 2) } } }, ['query/news']],
  ['a new response', { ...saved, api: { queries: { news, jobs: answer('jobs') } } }, ['query/jobs', 'index']],
])('only what changed is written, in the same run and after a restart: %s', (_, next, keys) => {
  for (const isRestarted of [false, true]) {
    const write = createStateWriter(store);
    write(saved);
    const set = jest.spyOn(store, 'set');
    (isRestarted ? createStateWriter(store) : write)(next);
    expect(set.mock.calls.map(([key]) => key)).toEqual(keys);
    set.mockRestore();
  }
});

test('responses that left the cache leave the storage', () => {
  save(saved);
  save({ ...saved, api: { queries: {} } });
  expect(store.keys().sort()).toEqual(['index', 'slice/app', 'slice/user']);
});

test('the single key of earlier versions is kept until a write has succeeded', () => {
  const earlier = { user: { name: 'Bert' } };
  store.set('root', JSON.stringify({ version: 1, state: earlier }));
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(store, 'set').mockImplementationOnce(() => {
    throw new Error('The disk is full');
  });
  const write = createStateWriter(store);
  write(saved);
  expect(readState(store)).toEqual(earlier);
  write(saved);
  expect(readState(store)).toMatchObject({ user: { name: 'Anna' } });
});

test.each([
  ['{"state":{"app":{"seenModals":["userData"],"debug":true}}}'],
  ['{"version":0,"state":{"app":{"seenModals":["userData"],"debug":{"enabled":true}}}}'],
])('a state of an earlier version is migrated', (text) => {
  expect(read(text)).toEqual({
    app: {
      seenModals: ['userData'],
      debug: { enabled: false, image: { maxWidth: 4000, maxHeight: 4000, quality: 0.3 } },
    },
  });
});

test.each([
  ['slice/user', { user: undefined }],
  ['query/news', { api: { queries: {} } }],
  ['index', { api: { queries: {} } }],
])('a damaged %s costs only itself, and is not quoted in the log', (key, lost) => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const restored = save(saved);
  store.set(key, 'Anna');
  expect(readState(store)).toEqual({ ...restored, ...lost });
  expect(log.mock.calls.join()).toMatch(/SyntaxError$/);
  expect(save(saved)).toEqual(restored);
});

test('an unreadable state of an earlier version counts as none', () => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(read('{"version":1,"sta')).toBeUndefined();
});

test('in-progress state of the previous run is reset', () => {
  const appUpdate = { needsUpdate: true, force: true, url: 'https://store.example.org' };
  const stored = {
    user: { isRefreshing: true },
    wallet: { hasUnlockedWallet: true, hasCompletedFirstUse: true },
    app: { appUpdate },
  };
  // The installed version is newer than the unsupported one.
  expect(restoreState(stored)).toMatchObject({
    user: { isRefreshing: false },
    wallet: { hasUnlockedWallet: false, hasCompletedFirstUse: true },
    app: { appUpdate: { ...appUpdate, force: false } },
  });
});
