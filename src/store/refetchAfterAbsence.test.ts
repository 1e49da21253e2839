import type { AppState } from '@/platform/appState/types';
import type { NetworkState } from '@/platform/network/types';

import { cultureConnectApi } from './endpoints/cultureConnect';
import { refetchAfterAbsence } from './refetchAfterAbsence';
import { setupStore } from './store';

let showApp: (state: AppState) => void;
let setNetwork: (state: Partial<NetworkState>) => void;

jest.mock('@/platform/appState', () => ({
  subscribeToAppState: (listener: typeof showApp) => (showApp = listener),
}));
jest.mock('@/platform/network', () => ({
  subscribeToNetwork: (listener: typeof setNetwork) => (setNetwork = listener),
}));

test('only a return after more than a minute refetches, and only subscribed queries', async () => {
  jest.useFakeTimers();
  const fetched: string[] = [];
  globalThis.fetch = jest.fn(async ({ url }: Request) => {
    fetched.push(url.replace(/.*\//, ''));
    return new Response('[]');
  }) as never;
  const store = setupStore();
  refetchAfterAbsence(store);
  const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

  const { hasConnection, accounts } = cultureConnectApi.endpoints;
  const seenBefore = store.dispatch(accounts.initiate());
  void store.dispatch(hasConnection.initiate());
  await wait(1);
  seenBefore.unsubscribe();
  fetched.length = 0;

  showApp('active');
  showApp('inactive');
  await wait(40);
  showApp('background');
  await wait(15);
  showApp('active');
  await wait(1);
  expect(fetched).toEqual([]);

  showApp('inactive');
  await wait(40);
  showApp('background');
  await wait(40);
  showApp('active');
  showApp('active');
  await wait(1);
  expect(fetched).toEqual(['has-connection']);

  setNetwork({ isConnected: false });
  await wait(40);
  setNetwork({ isConnected: null });
  await wait(40);
  setNetwork({ isConnected: true });
  await wait(1);
  expect(fetched).toEqual(['has-connection', 'has-connection']);
  // It must stay readable offline.
  expect(accounts.select()(store.getState()).data).toEqual([]);
  jest.useRealTimers();
});

test('a request that failed is repeated after even a short loss of the network', async () => {
  jest.useFakeTimers();
  globalThis.fetch = jest.fn().mockRejectedValueOnce(new TypeError()).mockResolvedValue(new Response('[]'));
  const store = setupStore();
  refetchAfterAbsence(store);
  const { accounts } = cultureConnectApi.endpoints;

  setNetwork({ isConnected: true, isInternetReachable: false });
  await store.dispatch(accounts.initiate());
  setNetwork({ isConnected: true, isInternetReachable: true });
  await Promise.all(store.dispatch(cultureConnectApi.util.getRunningQueriesThunk()));
  expect(accounts.select()(store.getState()).data).toEqual([]);
  jest.useRealTimers();
});
