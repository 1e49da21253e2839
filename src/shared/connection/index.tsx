import { createContext, type ReactNode, useContext, useState } from 'react';

import { useNetworkState } from '@/platform/network';

type Connection = {
  offline: boolean;
  /** What `offline` was before it last changed, so that a screen can tell that the network has just come back. */
  prevOfflineState?: boolean;
};

const ConnectionContext = createContext<Connection>({ offline: false, prevOfflineState: false });

export function ConnectionProvider({ children }: { children: ReactNode }) {
  const { isConnected, isInternetReachable } = useNetworkState();
  // Only what the phone is sure of counts as offline.
  const offline = !isConnected && isInternetReachable === false;
  const [connection, setConnection] = useState<Connection>({ offline });
  if (connection.offline !== offline) setConnection({ offline, prevOfflineState: connection.offline });
  return <ConnectionContext value={connection}>{children}</ConnectionContext>;
}

export const useConnectionContext = () => useContext(ConnectionContext);
