import NetInfo from '@react-native-community/netinfo';

import { createValue, useValue } from '../observable';
import type { Network, NetworkState } from './types';

// Rely on the system's connection state. By default the library also polls a third-party server every minute.
NetInfo.configure({ reachabilityShouldRun: () => false });

const state = createValue<NetworkState>({ isConnected: null, isInternetReachable: null });

// Subscribed at startup, because the first screen needs to know whether it is offline.
NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
  state.set({ isConnected, isInternetReachable: isConnected ? null : isInternetReachable }),
);

export const useNetworkState: Network['useNetworkState'] = () => useValue(state);

export const subscribeToNetwork: Network['subscribeToNetwork'] = (listener) => {
  listener(state.get());
  return state.subscribe(listener);
};
