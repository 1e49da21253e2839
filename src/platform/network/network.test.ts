import { renderHook } from '@testing-library/react-native';

import { useNetworkState } from '.';

jest.unmock('.');
jest.mock('@react-native-community/netinfo', () => {
  const offline = { isConnected: false, isInternetReachable: false };
  return {
    configure() {},
    addEventListener: (listener: (state: object) => void) => listener(offline),
    useNetInfo: () => ({ isConnected: null, isInternetReachable: null }),
  };
});

test('the offline state is known before the first screen', () => {
  expect(renderHook(useNetworkState).result.current.isConnected).toBe(false);
});
