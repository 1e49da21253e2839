/* global jest */
require('react-native-gesture-handler/jestSetup');
// Native modules, which don't exist under Jest.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-nitro-modules', () => ({ NitroModules: { createHybridObject: () => ({}) } }));
jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
);
jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
  getLastNotificationResponse: () => null,
  setBadgeCountAsync: async () => true,
  setNotificationHandler() {},
}));

jest.mock('@bsky.app/expo-image-crop-tool', () => ({ openCropperAsync: jest.fn() }));
jest.mock('@preeternal/react-native-cookie-manager', () => ({ clearAllStores: jest.fn(async () => true) }));
jest.mock('expo-calendar', () => ({}));
jest.mock('expo-video', () => ({ VideoView: 'VideoView', useVideoPlayer: () => ({ pause() {} }) }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-blob-util', () => ({}));
jest.mock('react-native-share', () => ({ open: jest.fn(async () => ({ success: true })) }));

// FlashList renders rows only after layout.
jest.mock('@shopify/flash-list', () => ({ FlashList: jest.requireActual('react-native').FlatList }));

// Throws where iOS would ignore the modal.
jest.mock('react-native/Libraries/Modal/Modal', () => {
  const { default: Modal } = jest.requireActual('@react-native/jest-preset/jest/mocks/Modal');
  return { __esModule: true, default: jest.requireActual('./src/testing/iphoneWindows').onIphone(Modal) };
});

jest.mock('./src/platform/device', () => ({
  device: {
    bundleId: 'org.example.mijncivalto',
    appName: 'Mijn Civalto',
    appVersion: '3.18.0',
    buildNumber: '1',
    system: 'ios',
    systemVersion: '26.0',
    deviceName: async () => 'Testtoestel',
  },
}));

jest.mock('./src/platform/network', () => jest.requireActual('./src/testing/network'));

// Outside the factory, so that the data survives a module reload, as it survives a restart of the app.
const mockStores = new Map();
jest.mock('./src/platform/storage', () => {
  const openStore = (id = 'default') => {
    if (!mockStores.has(id)) mockStores.set(id, new Map());
    const entries = mockStores.get(id);
    return {
      getString: (key) => entries.get(key),
      set: (key, value) => void entries.set(key, value),
      contains: (key) => entries.has(key),
      delete: (key) => void entries.delete(key),
      keys: () => [...entries.keys()],
      clear: () => entries.clear(),
    };
  };
  return { openStore, openEncryptedStore: openStore };
});
