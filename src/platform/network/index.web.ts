import { createValue, useValue } from '../observable';
import { network } from '../simulated';
import type { Network, NetworkState } from './types';

const fromBrowser = (): NetworkState => ({
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
});
const state = createValue(network.get() ?? fromBrowser());
const update = () => state.set(network.get() ?? fromBrowser());

network.subscribe(update);
window.addEventListener('online', update);
window.addEventListener('offline', update);

// While the simulated phone is offline every request fails, even though the browser is online.
const { fetch } = window;
window.fetch = async (...request) => {
  const { isConnected, isInternetReachable } = network.get() ?? {};
  if (isConnected === false || isInternetReachable === false) throw new TypeError('Failed to fetch');
  return fetch(...request);
};

export const useNetworkState: Network['useNetworkState'] = () => useValue(state);

export const subscribeToNetwork: Network['subscribeToNetwork'] = (listener) => {
  listener(state.get());
  return state.subscribe(listener);
};
