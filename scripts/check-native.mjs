// Generates the Android and iOS projects in a temporary folder, with settings that differ from the defaults, and checks
// what the manifest, the plists and the entitlements say.
import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  globSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { after, before, test } from 'node:test';

const settings = {
  APP_NAME: 'Lindemeer',
  APP_ID: 'org.example.lindemeer.beta',
  BUILD_NUMBER: '42',
  EXPO_PUBLIC_SCHEME: 'Lindemeer',
  EXPO_PUBLIC_WEB_URL: 'https://loket.example.org/burger',
  GOOGLE_SERVICES_FILE: './services.json',
  ANDROID_MAPS_KEY: 'maps-key',
  IOS_APP_GROUP: 'group.org.example.shared',
};

const folder = mkdtempSync(join(tmpdir(), 'native-'));
const read = (path) => readFileSync(join(folder, path), 'utf8');
const all = (text, pattern) => [...text.matchAll(pattern)].map(([, found]) => found);
const expo = (args, env) =>
  execFileSync('expo', args, {
    cwd: folder,
    stdio: 'pipe',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', ...env },
    shell: process.platform === 'win32',
  });

function assertContains(path, ...texts) {
  const content = read(path).replace(/>\s+</g, '><');
  for (const text of texts) assert.ok(content.includes(text), `${path} lacks ${text}`);
}

const manifest = 'android/app/src/main/AndroidManifest.xml';
const plist = 'ios/Lindemeer/Info.plist';

before(() => {
  for (const name of ['app.config.ts', 'package.json', 'index.ts', 'assets', 'plugins']) {
    cpSync(name, join(folder, name), { recursive: true });
  }
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  writeFileSync(join(folder, 'services.json'), '{}');
  expo(['prebuild', '--no-install'], settings);
});
after(() => rmSync(folder, { recursive: true, force: true }));

test('name, id and build number come from the settings', () => {
  assertContains('android/app/build.gradle', `applicationId '${settings.APP_ID}'`, 'versionCode 42');
  assertContains('android/app/src/main/res/values/strings.xml', '>Lindemeer<');
  assertContains('ios/Lindemeer.xcodeproj/project.pbxproj', settings.APP_ID);
  assertContains(plist, '<key>CFBundleVersion</key><string>42</string>');
});

test('links with the scheme or the URL of the web application open the app', () => {
  assertContains(
    manifest,
    'android:scheme="lindemeer"',
    'android:scheme="cvtapp"',
    'android:autoVerify="true"',
    'android:scheme="https" android:host="loket.example.org" android:pathPrefix="/burger"',
  );
  assertContains(plist, '<string>lindemeer</string>', '<string>cvtapp</string>');
  assertContains('ios/Lindemeer/Lindemeer.entitlements', 'applinks:loket.example.org');
});

test('a link opens its page although Android has ended the app in the background', () => {
  const [activity] = globSync(join(folder, 'android/app/src/main/java/**/MainActivity.kt'));
  assert.match(readFileSync(activity, 'utf8'), /onNewIntent.*\n.*setIntent\(intent\)/);
});

test('an iPhone asks the open screen about its status bar', () => {
  assertContains(plist, '<key>UIViewControllerBasedStatusBarAppearance</key><true/>');
});

test('push, maps and dial links are set up', () => {
  assert.ok(existsSync(join(folder, 'android/app/google-services.json')));
  assertContains(manifest, '@drawable/notification_icon', 'android:value="maps-key"', 'android:scheme="tel"');
  assertContains('ios/Lindemeer/Lindemeer.entitlements', 'aps-environment');
});

// Otherwise Android 8 to 14 leave the navigation bar out of the window's height, and a toast covers the button below it.
test('the app draws behind the system bars on every Android', () => {
  assertContains('android/gradle.properties', 'edgeToEdgeEnabled=true');
});

test('Android finds the apps that open a shared photo or contact card', () => {
  const queries = /<queries>.*<\/queries>/s.exec(read(manifest))[0];
  assert.deepEqual(all(queries, /mimeType="([^"]+)"/g), ['image/jpeg', 'text/x-vcard']);
});

test("both launch screens show the app's own image", () => {
  assertContains('android/app/src/main/res/values/styles.xml', '@drawable/splashscreen_logo');
  assertContains('android/app/src/main/res/values/colors.xml', '"splashscreen_background">#C9DCE5');
  const [picture] = all(read('ios/Lindemeer/SplashScreen.storyboard'), /<imageView [^>]*image="(\w+)"/g);
  assert.notDeepEqual(globSync(join(folder, `ios/Lindemeer/Images.xcassets/${picture}.imageset/*.png`)), []);
});

test('the quick actions have their icons, and one that launches the app reaches it', () => {
  for (const action of ['open_wallet', 'make_report', 'make_appointment']) {
    assert.ok(existsSync(join(folder, `android/app/src/main/res/mipmap-anydpi-v26/${action}_round.xml`)));
    assert.ok(existsSync(join(folder, `ios/Lindemeer/Images.xcassets/${action}.imageset`)));
  }
  // Inserted into Expo's template, which may change.
  assertContains(
    'ios/Lindemeer/AppDelegate.swift',
    'internal import ExpoQuickActions',
    'ExpoQuickActionsAppDelegate()',
  );
});

// Expo's own rules leave the wallet behind, and Android's default takes the state without its key.
test('Android moves only the wallet to a new phone', () => {
  const [rules] = all(read(manifest), /dataExtractionRules="@([^"]+)"/g);
  const paths = all(read(`android/app/src/main/res/${rules}.xml`), /<include .*?path="([^"]+)"/g);
  assert.ok(paths.includes('wallet') && !paths.includes('.'));
});

test("Android's release build keeps the classes that only native code names", () => {
  assertContains('android/gradle.properties', 'android.enableMinifyInReleaseBuilds=false');
});

test('Android asks only for permissions that the app uses', () => {
  const asked = all(
    read(manifest),
    /<uses-permission android:name="android\.permission\.(\w+)"(?![^>]*"remove")/g,
  );
  assert.deepEqual(asked.sort(), [
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'CAMERA',
    'INTERNET',
    'READ_CALENDAR',
    'READ_EXTERNAL_STORAGE',
    'USE_BIOMETRIC',
    'USE_FINGERPRINT',
    'VIBRATE',
    'WRITE_CALENDAR',
    'WRITE_EXTERNAL_STORAGE',
  ]);
});

test('iOS is in Dutch, with a custom usage description for each permission', () => {
  assertContains(
    plist,
    '<key>CFBundleDevelopmentRegion</key><string>nl</string>',
    'NSFaceIDUsageDescription',
    'NSMotionUsageDescription',
  );
  for (const purpose of all(read(plist), /UsageDescription<\/key>\s*<string>([^<]*)/g)) {
    assert.match(purpose, /^Lindemeer (gebruikt|zet|bewaart) /);
  }
  assert.doesNotMatch(read(plist), /Microphone|LocationAlways/);
});

test('iOS finds the scenes without which it stops an app at launch', () => {
  assertContains(plist, 'UISceneDelegateClassName');
});

test('other apps can share PDFs only', () => {
  assertContains(manifest, 'android:mimeType="application/pdf"');
  assertContains('ios/ShareExtension/ShareExtension-Info.plist', 'com.adobe.pdf');
  assertContains('ios/ShareExtension/ShareExtension.entitlements', settings.IOS_APP_GROUP);
  assertContains('ios/ShareExtension/ShareViewController.swift', 'let hideView: Bool = false');
});

test('a state key that the store would refuse stops the build', () => {
  assert.throws(() => expo(['config'], { EXPO_PUBLIC_STATE_KEY: 'k'.repeat(33) }), /at most 32 bytes/);
});
