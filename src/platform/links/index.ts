import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

import { isShareLink } from '../incomingShare/shareLink';
import { isLateRestart } from '../restart/start';
import type { Links } from './types';

export const openWithSystem: Links['openWithSystem'] = async (url) => {
  await Linking.openURL(url);
};

export const openBrowserSheet: Links['openBrowserSheet'] = async (url) => {
  await openBrowserAsync(url, { enableBarCollapsing: true });
};

export const canOpenUrl: Links['canOpenUrl'] = (url) => Linking.canOpenURL(url).catch(() => false);

export const initialLink: Links['initialLink'] = async () => {
  const url = isLateRestart ? null : await Linking.getInitialURL();
  return url && isShareLink(url) ? null : url;
};

export const subscribeToLinks: Links['subscribeToLinks'] = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (!isShareLink(url)) listener(url);
  });
  return () => subscription.remove();
};
