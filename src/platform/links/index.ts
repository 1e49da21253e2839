import { Linking } from 'react-native';

import type { Links } from './types';

export const openWithSystem: Links['openWithSystem'] = async (url) => {
  await Linking.openURL(url);
};

export const initialLink: Links['initialLink'] = () => Linking.getInitialURL();

export const subscribeToLinks: Links['subscribeToLinks'] = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
