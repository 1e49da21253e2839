/** Null while unknown. */
export type NetworkState = { isConnected: boolean | null; isInternetReachable: boolean | null };

export interface Network {
  useNetworkState(): NetworkState;
  /** Calls the listener at once with the current state, then on every change. */
  subscribeToNetwork(listener: (state: NetworkState) => void): () => void;
}
