import { createContext, type ReactNode, useContext, useState } from 'react';

import { useNetworkState } from '@/platform/network';
import type { NetworkState } from '@/platform/network/types';

type Connection = {
  offline: boolean;
  /** The previous value of `offline`, to detect a reconnect. */
  prevOfflineState?: boolean;
};

const ConnectionContext = createContext<Connection>({ offline: false, prevOfflineState: false });

/** An unknown state counts as online. */
export const isOffline = ({ isConnected, isInternetReachable }: NetworkState) =>
  !isConnected && isInternetReachable === false;

export function ConnectionProvider({ children }: { children: ReactNode }) {
  const offline = isOffline(useNetworkState());
  const [connection, setConnection] = useState<Connection>({ offline });
  if (connection.offline !== offline) setConnection({ offline, prevOfflineState: connection.offline });
  return <ConnectionContext value={connection}>{children}</ConnectionContext>;
}

export const useConnectionContext = () => useContext(ConnectionContext);
