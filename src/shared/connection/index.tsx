/*
 * Shares through a context whether the phone is offline, and lets components act when the network
 * returns. The provider keeps the current and the previous value together. `useOnReconnect`
 * compares with its own ref instead, so a component that mounts after a reconnect isn't called for
 * it.
 */
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';

import { useNetworkState } from '@/platform/network';
import type { NetworkState } from '@/platform/network/types';

type Connection = {
  offline: boolean;
  /** The previous value of `offline`, to detect a reconnect. */
  prevOfflineState?: boolean;
};

export const ConnectionContext = createContext<Connection>({ offline: false, prevOfflineState: false });

/** An unknown state counts as online. */
export const isOffline = ({ isConnected, isInternetReachable }: NetworkState) =>
  !isConnected && isInternetReachable === false;

export function ConnectionProvider({ children }: { children: ReactNode }) {
  const offline = isOffline(useNetworkState());
  const [connection, setConnection] = useState<Connection>({ offline });
  // Setting state during render makes React render again before the children do. The condition
  // prevents an endless loop, and going offline gives `offline` true with `prevOfflineState`
  // false.
  if (connection.offline !== offline) setConnection({ offline, prevOfflineState: connection.offline });
  return <ConnectionContext value={connection}>{children}</ConnectionContext>;
}

export const useConnectionContext = () => useContext(ConnectionContext);

/** Calls back when the network returns while the component is mounted. */
export function useOnReconnect(callback?: () => unknown) {
  const { offline } = useConnectionContext();
  const wasOffline = useRef(offline);
  const onReconnect = useEffectEvent(() => callback?.());
  useEffect(() => {
    // Compares before the ref is overwritten, or the change would be lost.
    if (wasOffline.current && !offline) onReconnect();
    wasOffline.current = offline;
  }, [offline]);
}
