import NetInfo from '@react-native-community/netinfo';

import { createValue, useValue } from '../observable';
import type { Network, NetworkState } from './types';

// The phone tells whether it has a connection. The library would also ask a server of its own choice every minute.
NetInfo.configure({ reachabilityShouldRun: () => false });

const state = createValue<NetworkState>({ isConnected: null, isInternetReachable: null });

// From the start on: what the first screen does without network depends on it.
NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
  state.set({ isConnected, isInternetReachable: isConnected ? null : isInternetReachable }),
);

export const useNetworkState: Network['useNetworkState'] = () => useValue(state);

export const subscribeToNetwork: Network['subscribeToNetwork'] = (listener) => {
  listener(state.get());
  return state.subscribe(listener);
};
