/* global jest */
// Replaces what libraries do in Kotlin, Swift and C++. Nothing in `src` is mocked.

// The libraries' own mocks.
require('react-native-gesture-handler/jestSetup');
jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);

// A list renders rows only once it knows its size.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const ofHeight = (height) => () => ({ x: 0, y: 0, width: 390, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: ofHeight(844),
    measureFirstChildLayout: ofHeight(844),
    measureItemLayout: ofHeight(100),
  };
});

/** Rebuilds a worklet from its compiled source, as the UI thread does. There it can only call other worklets. */
function mockOnUiThread(value) {
  if (typeof value !== 'function') return value;
  if (!value.__workletHash) {
    return () => {
      throw new Error(`The UI thread calls a function that is no worklet: ${value}`);
    };
  }
  if (value.__initData.location.includes('node_modules')) return value;
  const closure = value.__closure?.map(mockOnUiThread);
  return new Function(`return ${value.__initData.code}`)().bind({ __closure: closure });
}
jest.mock('react-native-reanimated', () => {
  const library = jest.requireActual('react-native-reanimated');
  const useAnimatedStyle = (style, ...rest) => {
    require('react').useEffect(() => void mockOnUiThread(style)());
    return library.useAnimatedStyle(style, ...rest);
  };
  return { __esModule: true, ...library, useAnimatedStyle };
});

// The key-value store refuses the same keys as the real one.
jest.mock('react-native-nitro-modules', () => ({}));
jest.mock('react-native-mmkv', () => {
  const stores = new Map();
  return {
    createMMKV(options) {
      const longest = options.encryptionType === 'AES-256' ? 32 : 16;
      if (options.encryptionKey?.length > longest) throw new Error(`A key has at most ${longest} bytes`);
      if (!stores.has(options.id))
        stores.set(options.id, jest.requireActual('react-native-mmkv').createMMKV(options));
      return stores.get(options.id);
    },
  };
});
jest.mock('expo-secure-store/build/ExpoSecureStore', () => ({
  getValueWithKeySync: () => null,
  setValueWithKeySync() {},
}));
jest.mock('expo-application', () => {
  const { name, version, android } = require('../../../app.config').default;
  return {
    applicationId: android.package,
    applicationName: name,
    nativeApplicationVersion: version,
    nativeBuildVersion: '1',
  };
});
// By path, because the package doesn't export this file. Two others below are alike.
jest.mock('../../../node_modules/expo/build/environment/ExpoGo', () => ({
  isRunningInExpoGo: () => false,
  getExpoGoProjectConfig: () => null,
}));
globalThis.expo.reloadAppAsync = jest.fn();

// Native modules that jest-expo doesn't know.
const { UIManager } = require('react-native');
const reactNativeModules = require('react-native/Libraries/BatchedBridge/NativeModules').default;

UIManager.getViewManagerConfig.mockImplementation((name) => (name === 'RNSScreen' ? {} : undefined));

const picker = { open: () => new Promise(() => {}), dismiss: async () => true };
const withoutConstants = { getConstants: () => ({}) };
const emitter = { addListener: () => ({ remove() {} }), removeListeners() {} };

Object.assign(reactNativeModules, {
  CookieManager: { clearAllStores: jest.fn(async () => true) },
  RNCDatePicker: picker,
  RNCTimePicker: picker,
  RNCMaterialDatePicker: picker,
  RNCMaterialTimePicker: picker,
  RNCWebViewModule: withoutConstants,
  RNMapsAirModule: withoutConstants,
  RNShare: withoutConstants,
  ReactNativeBlobUtil: { ...withoutConstants, ...emitter, fetchBlob() {}, fetchBlobForm() {} },
});
Object.assign(globalThis.expo.modules, {
  CalendarNext: {
    ExpoCalendar: class {},
    ExpoCalendarAttendee: class {},
    ExpoCalendarEvent: class {},
    ExpoCalendarReminder: class {},
  },
  ExpoImageCropTool: {},
  ExpoVideo: {
    VideoPlayer: class {
      replace() {}
      pause() {}
      release() {}
    },
  },
  // The browser is neither chosen as default nor able to show custom tabs.
  ExpoWebBrowser: {
    getCustomTabsSupportingBrowsersAsync: async () => ({
      defaultBrowserPackage: null,
      preferredBrowserPackage: null,
      browserPackages: ['org.example.browser'],
    }),
    openBrowserAsync: jest.fn(async () => ({ type: 'opened' })),
  },
  ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
  ExpoNotificationChannelGroupManager: {},
  ExpoNotificationScheduler: { getAllScheduledNotificationsAsync: async () => [] },
  ExpoTopicSubscriptionModule: {},
  ExpoNotificationsHandlerModule: emitter,
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null, ...emitter },
});

jest.mock('../../../node_modules/expo-location/build/ExpoLocation', () => ({
  __esModule: true,
  default: {
    requestForegroundPermissionsAsync: async () => ({ granted: true }),
    getCurrentPositionAsync: async () => ({ coords: { latitude: 50.85, longitude: 4.35, accuracy: 5 } }),
  },
}));

// A phone with an enrolled fingerprint, whose owner passes every prompt.
jest.mock('expo-local-authentication/build/ExpoLocalAuthentication', () => ({
  __esModule: true,
  default: {
    supportedAuthenticationTypesAsync: async () => [1],
    isEnrolledAsync: async () => true,
    authenticateAsync: async () => ({ success: true }),
  },
}));

// Windows, which take half a second to open and to close on an iPhone.
jest.mock('react-native/Libraries/Modal/Modal', () => {
  const { default: Modal } = jest.requireActual('@react-native/jest-preset/jest/mocks/Modal');
  if (require('react-native').Platform.OS !== 'ios') return { __esModule: true, default: Modal };
  const { iphone, onIphone } = require('../../../src/testing/iphoneWindows');
  iphone.duration = 500;
  return { __esModule: true, default: onIphone(Modal) };
});

// The library holds one large photo. A scaled copy's content is its size.
jest.mock('expo-image-picker/src/ExponentImagePicker', () => ({
  __esModule: true,
  default: {
    launchImageLibraryAsync: () =>
      require('../../../src/testing/iphoneWindows').pick({
        assets: [{ uri: 'file:///photo', fileName: 'Put in de weg.heic' }],
      }),
  },
}));
jest.mock('../../../node_modules/expo-image-manipulator/build/NativeImageManipulatorModule', () => {
  const image = (size) => ({
    ...size,
    resize: image,
    renderAsync: async () => image(size),
    release() {},
    async saveAsync() {
      const { File, Paths } = require('expo-file-system');
      const file = new File(Paths.cache, 'scaled.jpg');
      await file.write(`${size.width}x${size.height}`);
      return { uri: file.uri };
    },
  });
  return { __esModule: true, default: { manipulate: () => image({ width: 8000, height: 6000 }) } };
});
