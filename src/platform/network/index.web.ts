import { network, useValue } from '../simulated';
import { createValue } from '../simulated/value';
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

export const useNetworkState: Network['useNetworkState'] = () => useValue(state);

export const subscribeToNetwork: Network['subscribeToNetwork'] = (listener) => {
  listener(state.get());
  return state.subscribe(listener);
};
