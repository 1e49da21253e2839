import { hide, preventAutoHideAsync } from 'expo-splash-screen';

import type { SplashScreen } from './types';

export const keepSplashScreen: SplashScreen['keepSplashScreen'] = () => {
  preventAutoHideAsync().catch(() => {
    // The splash screen was already hidden.
  });
};

export const hideSplashScreen: SplashScreen['hideSplashScreen'] = hide;
