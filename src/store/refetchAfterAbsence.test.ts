import type { AppState } from '@/platform/appState/types';
import type { NetworkState } from '@/platform/network/types';

import { refetchAfterAbsence } from './refetchAfterAbsence';

let showApp: (state: AppState) => void;
let setNetwork: (state: Partial<NetworkState>) => void;

jest.mock('@/platform/appState', () => ({
  subscribeToAppState: (listener: typeof showApp) => (showApp = listener),
}));
jest.mock('@/platform/network', () => ({
  subscribeToNetwork: (listener: typeof setNetwork) => (setNetwork = listener),
}));

test('only a return after more than a minute fetches anew, and only once', () => {
  jest.useFakeTimers();
  const fetched: string[] = [];
  const events = { onFocus: () => 'in view', onOnline: () => 'online' } as never;
  refetchAfterAbsence(((event: string) => fetched.push(event)) as never, events);
  const wait = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);

  showApp('active');
  showApp('inactive');
  wait(40);
  showApp('background');
  wait(15);
  showApp('active');
  expect(fetched).toEqual([]);

  showApp('inactive');
  wait(40);
  showApp('background');
  wait(40);
  showApp('active');
  showApp('active');
  expect(fetched).toEqual(['in view']);

  setNetwork({ isConnected: false });
  wait(40);
  setNetwork({ isConnected: null });
  wait(40);
  setNetwork({ isConnected: true });
  expect(fetched).toEqual(['in view', 'online']);
  jest.useRealTimers();
});
