import { hide, preventAutoHideAsync } from 'expo-splash-screen';

import type { SplashScreen } from './types';

export const keepSplashScreen: SplashScreen['keepSplashScreen'] = () => {
  preventAutoHideAsync().catch(() => {
    // It was hidden already.
  });
};

export const hideSplashScreen: SplashScreen['hideSplashScreen'] = hide;
