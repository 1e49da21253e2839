/** Null while the phone doesn't know yet. */
export type NetworkState = { isConnected: boolean | null; isInternetReachable: boolean | null };

export interface Network {
  useNetworkState(): NetworkState;
  /** The listener hears the present state first. */
  subscribeToNetwork(listener: (state: NetworkState) => void): () => void;
}
