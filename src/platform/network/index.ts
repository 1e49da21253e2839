import NetInfo, { useNetInfo } from '@react-native-community/netinfo';

import type { Network } from './types';

export const useNetworkState: Network['useNetworkState'] = () => {
  const { isConnected, isInternetReachable } = useNetInfo();
  return { isConnected, isInternetReachable };
};

export const subscribeToNetwork: Network['subscribeToNetwork'] = (listener) =>
  NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    listener({ isConnected, isInternetReachable }),
  );
