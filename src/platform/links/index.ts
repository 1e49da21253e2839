import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';

import { isShareLink } from '../incomingShare/shareLink';
import { isLateRestart } from '../restart/start';
import { inSystemWindow } from '../windows';
import type { Links } from './types';

export const openWithSystem: Links['openWithSystem'] = async (url) => {
  await Linking.openURL(url);
};

/** Android gives a page that this app claims to the app itself, unless the browser is named. */
async function nameOfBrowser() {
  if (Platform.OS !== 'android') return undefined;
  const { defaultBrowserPackage, preferredBrowserPackage, browserPackages } =
    await getCustomTabsSupportingBrowsersAsync();
  // One without custom tabs opens the page in a tab of its own.
  const name = defaultBrowserPackage ?? preferredBrowserPackage ?? browserPackages[0];
  if (!name) throw new Error('No browser');
  return name;
}

export const openBrowserSheet: Links['openBrowserSheet'] = async (url) => {
  const browserPackage = await nameOfBrowser();
  await inSystemWindow(() => openBrowserAsync(url, { enableBarCollapsing: true, browserPackage }));
};

// iOS opens an app's own pages in the browser by itself.
export const openInBrowser: Links['openInBrowser'] = (url) =>
  Platform.OS === 'android' ? openBrowserSheet(url) : openWithSystem(url);

export const canOpenUrl: Links['canOpenUrl'] = (url) => Linking.canOpenURL(url).catch(() => false);

export const initialLink: Links['initialLink'] = async () => {
  const url = isLateRestart ? null : await Linking.getInitialURL();
  return url && !isShareLink(url) ? url : null;
};

export const subscribeToLinks: Links['subscribeToLinks'] = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (!isShareLink(url)) listener(url);
  });
  return () => subscription.remove();
};
