import type { ExpoConfig } from 'expo/config';

// The native projects are generated from this file. `.env.example` describes every setting.
const setting = (name: string) => process.env[name] || undefined;

const name = setting('APP_NAME') ?? 'Mijn Civalto';
const appId = setting('APP_ID') ?? 'org.example.mijncivalto';
const buildNumber = setting('BUILD_NUMBER') ?? '1';
const scheme = setting('EXPO_PUBLIC_SCHEME') ?? 'mijncivalto';
const origin = setting('EXPO_PUBLIC_ORIGIN') ?? 'https://mijn.example.org';
const webUrl = new URL(setting('EXPO_PUBLIC_WEB_URL') ?? `${origin}/web`);

if (!/^[1-9]\d*$/.test(buildNumber)) throw new Error('BUILD_NUMBER must be a positive whole number');
// With a longer key the store throws at every start of the installed app.
if (Buffer.byteLength(setting('EXPO_PUBLIC_STATE_KEY') ?? '') > 32) {
  throw new Error('EXPO_PUBLIC_STATE_KEY may have at most 32 bytes');
}

const brandColor = '#367F9B';
const skyColor = '#C9DCE5';

/** Both systems verify https links only. */
const hasAppLinks = webUrl.protocol === 'https:';
const webPath = webUrl.pathname.replace(/\/$/, '');

const purposes = {
  camera: `${name} gebruikt de camera om kaarten te scannen en foto's te nemen van documenten of voor een melding.`,
  photos: `${name} gebruikt de foto's die u kiest voor een melding, kaart of document.`,
  saveImage: `${name} bewaart de afbeelding die u deelt bij uw foto's.`,
  location: `${name} gebruikt uw locatie om de plaats van een melding te bepalen.`,
  calendar: `${name} zet afspraken en evenementen in uw agenda wanneer u dat vraagt.`,
  faceId: `${name} gebruikt Face ID om uw wallet te ontgrendelen.`,
  // Never shown. The location library mentions these data, and the App Store then refuses an app without a purpose.
  motion: `${name} gebruikt geen gegevens over uw beweging.`,
};

/** Maps the icon name of each quick action to what `icon` makes of its image's path, which lacks the extension. */
const quickActionIcons = (icon: (path: string) => object) =>
  Object.fromEntries(
    ['open_wallet', 'make_report', 'make_appointment'].map((action) => [
      action,
      icon(`./assets/images/${action.replace('_', '-')}`),
    ]),
  );

const onePdf =
  'SUBQUERY(extensionItems, $item, SUBQUERY($item.attachments, $file, ' +
  'ANY $file.registeredTypeIdentifiers UTI-CONFORMS-TO "com.adobe.pdf").@count == 1).@count == 1';

/** `Linking.canOpenURL` answers false for a scheme that the app hasn't declared. */
const queriedSchemes = ['tel', 'mailto'];

const config: ExpoConfig = {
  name,
  slug: 'mijn-civalto',
  version: '3.18.0',
  // Android matches schemes by case, and browsers lower-case them.
  scheme: [...new Set([scheme, scheme.toLowerCase(), 'cvtapp'])],
  orientation: 'default',
  userInterfaceStyle: 'light',
  icon: './assets/images/icon.png',
  ios: {
    bundleIdentifier: appId,
    buildNumber,
    appleTeamId: setting('APPLE_TEAM_ID'),
    supportsTablet: true,
    associatedDomains: hasAppLinks ? [`applinks:${webUrl.host}`] : undefined,
    entitlements: { 'com.apple.developer.usernotifications.time-sensitive': true },
    infoPlist: {
      CFBundleDevelopmentRegion: 'nl',
      CFBundleLocalizations: ['nl'],
      LSApplicationQueriesSchemes: [...queriedSchemes, 'maps', 'itms-apps'],
      // "Save image" in the share sheet crashes the app without it.
      NSPhotoLibraryAddUsageDescription: purposes.saveImage,
    },
  },
  android: {
    package: appId,
    versionCode: Number(buildNumber),
    googleServicesFile: setting('GOOGLE_SERVICES_FILE'),
    adaptiveIcon: { foregroundImage: './assets/images/adaptive-icon.png', backgroundColor: brandColor },
    intentFilters: hasAppLinks
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: [{ scheme: 'https', host: webUrl.hostname, ...(webPath && { pathPrefix: webPath }) }],
          },
        ]
      : undefined,
    // Asked for by the template or by a library, for things that the app doesn't do.
    blockedPermissions: [
      'SYSTEM_ALERT_WINDOW',
      'RECORD_AUDIO',
      'WRITE_SETTINGS',
      'DOWNLOAD_WITHOUT_NOTIFICATION',
    ].map((permission) => `android.permission.${permission}`),
  },
  web: { bundler: 'metro', output: 'single', lang: 'nl', name, favicon: './assets/images/icon.png' },
  plugins: [
    [
      './plugins/withQueries',
      {
        schemes: [...queriedSchemes, 'http', 'geo', 'market'],
        // Shared files, for which Android also offers the apps that only open them.
        types: ['image/jpeg', 'text/x-vcard'],
      },
    ],
    './plugins/withWalletBackup',
    './plugins/withLaunchAction',
    './plugins/withLaunchLink',
    // A release would lack classes that only native code names, as the PDF viewer's does, and a debug build wouldn't show
    // it. Remove this package once a shrunk release has been tried on a phone.
    ['expo-build-properties', { android: { enableMinifyInReleaseBuilds: false } }],
    'expo-font',
    'expo-web-browser',
    ['expo-secure-store', { faceIDPermission: purposes.faceId, configureAndroidBackup: false }],
    ['expo-local-authentication', { faceIDPermission: purposes.faceId }],
    [
      'expo-splash-screen',
      {
        backgroundColor: skyColor,
        ios: {
          image: './assets/images/launch-screen.png',
          resizeMode: 'cover',
          enableFullScreenImage_legacy: true,
        },
        // Android allows only a round icon on a plain colour; the app's own splash then shows the picture.
        android: { image: './assets/images/icon.png', imageWidth: 192 },
      },
    ],
    [
      'expo-notifications',
      { defaultChannel: 'default', icon: './assets/images/notification-icon.png', color: brandColor },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: purposes.location,
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: purposes.motion,
      },
    ],
    [
      'expo-camera',
      { cameraPermission: purposes.camera, microphonePermission: false, recordAudioAndroid: false },
    ],
    [
      'expo-image-picker',
      { photosPermission: purposes.photos, cameraPermission: purposes.camera, microphonePermission: false },
    ],
    ['expo-calendar', { calendarPermission: purposes.calendar, remindersPermission: false }],
    [
      'expo-share-intent',
      {
        androidIntentFilters: ['application/pdf'],
        iosActivationRules: onePdf,
        // A hidden extension ends while the sheet of the app that shares still opens, and that app then stays frozen.
        iosHideView: false,
        iosAppGroupIdentifier: setting('IOS_APP_GROUP'),
      },
    ],
    [
      'expo-quick-actions',
      {
        iosIcons: quickActionIcons((path) => ({ '3x': `${path}.png` })),
        androidIcons: quickActionIcons((path) => ({
          foregroundImage: `${path}-android.png`,
          backgroundColor: brandColor,
        })),
      },
    ],
    // Without any key Android crashes the app when a map opens; with a wrong one the map only stays blank.
    ['react-native-maps', { androidGoogleMapsApiKey: setting('ANDROID_MAPS_KEY') ?? 'not-set' }],
  ],
  experiments: { reactCompiler: true },
};

export default config;
