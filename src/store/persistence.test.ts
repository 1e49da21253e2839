import { openStore } from '@/platform/storage';

import { readState, stateToText } from './persistence';
import { restoreState } from './restoreState';

const store = openStore('persistence test');
const read = (text: string) => {
  store.set('root', text);
  return readState(store);
};

const answer = (data: string, fulfilledTimeStamp = 1) => ({ status: 'fulfilled', fulfilledTimeStamp, data });
const failure = { status: 'rejected', error: { status: 'FETCH_ERROR' } };

test('the last good answers come back after a restart, others and those never to be stored do not', () => {
  const queries = {
    'getInbox(undefined)': answer('post'),
    'getNews(1)': { ...answer('read in the train'), ...failure },
    'getNews(2)': { ...answer('renewed just now'), status: 'pending' },
    'getNews(3)': failure,
    'getProductsAdditional({})': answer('appointment'),
  };
  const state = { user: { canUseAddress: 'ask' }, api: { queries, subscriptions: { a: 1 } } };
  expect(read(stateToText(state))).toEqual({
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

test('with too many answers, the newest that fit are kept, in the order in which lists read them', () => {
  const queries = Object.fromEntries(
    Array.from({ length: 12 }, (_, page) => [`getEvents(${page})`, answer('x'.repeat(100_000), page + 1)]),
  );
  const text = stateToText({ api: { queries: { ...queries, huge: answer('x'.repeat(1_000_000), 99) } } });
  expect(text.length).toBeLessThan(1_000_000);
  expect(text.match(/getEvents\(\d+/g)).toEqual([5, 6, 7, 8, 9, 10, 11].map((page) => `getEvents(${page}`));
});

test.each([
  ['{"state":{"app":{"seenModals":["userData"],"debug":true}}}'],
  ['{"version":0,"state":{"app":{"seenModals":["userData"],"debug":{"enabled":true}}}}'],
])('a state of an earlier version is brought up to date', (text) => {
  expect(read(text)).toEqual({
    app: {
      seenModals: ['userData'],
      debug: { enabled: false, image: { maxWidth: 4000, maxHeight: 4000, quality: 0.3 } },
    },
  });
});

test.each(['{"version":1,"sta', '{"version":1}', '{"version":1,"state":{"user":3}}'])(
  'an unreadable state is dropped: %s',
  (text) => {
    const complaint = jest.spyOn(console, 'error').mockImplementation();
    expect(read(text)).toBeUndefined();
    expect(store.contains('root')).toBe(false);
    expect(complaint).toHaveBeenCalled();
    complaint.mockRestore();
  },
);

test('what the last run had under way ends with it', () => {
  const appUpdate = { needsUpdate: true, force: true, url: 'https://store.example.org' };
  const stored = {
    user: { isRefreshing: true },
    wallet: { hasUnlockedWallet: true, hasCompletedFirstUse: true },
    app: { appUpdate },
  };
  // The installed version is newer than the one that had to go.
  expect(restoreState(stored)).toMatchObject({
    user: { isRefreshing: false },
    wallet: { hasUnlockedWallet: false, hasCompletedFirstUse: true },
    app: { appUpdate: { ...appUpdate, force: false } },
  });
});
