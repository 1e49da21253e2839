import type { Network, NetworkState } from '@/platform/network/types';
import { createValue, useValue } from '@/platform/observable';

// Replaces `@/platform/network` in every jest test.
const state = createValue<NetworkState>({ isConnected: true, isInternetReachable: true });

/** Changes what the phone reports; `fakeBackend` stays reachable. Wrap it in `act` while something is rendered. */
export const setOnline = (isOnline: boolean) =>
  state.set({ isConnected: isOnline, isInternetReachable: isOnline });

export const useNetworkState: Network['useNetworkState'] = () => useValue(state);

export const subscribeToNetwork: Network['subscribeToNetwork'] = (listener) => {
  listener(state.get());
  return state.subscribe(listener);
};
