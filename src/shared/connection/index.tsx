import { createContext, type ReactNode, useContext, useState } from 'react';

import { useNetworkState } from '@/platform/network';
import type { NetworkState } from '@/platform/network/types';

type Connection = {
  offline: boolean;
  /** What `offline` was before it last changed, so that a screen can tell that the network has just come back. */
  prevOfflineState?: boolean;
};

const ConnectionContext = createContext<Connection>({ offline: false, prevOfflineState: false });

/** Only what the phone is sure of counts as offline. */
export const isOffline = ({ isConnected, isInternetReachable }: NetworkState) =>
  !isConnected && isInternetReachable === false;

export function ConnectionProvider({ children }: { children: ReactNode }) {
  const offline = isOffline(useNetworkState());
  const [connection, setConnection] = useState<Connection>({ offline });
  if (connection.offline !== offline) setConnection({ offline, prevOfflineState: connection.offline });
  return <ConnectionContext value={connection}>{children}</ConnectionContext>;
}

export const useConnectionContext = () => useContext(ConnectionContext);
