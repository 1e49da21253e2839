import type { SplashScreen } from './types';

// A browser has no native splash screen.
export const keepSplashScreen: SplashScreen['keepSplashScreen'] = () => {};
export const hideSplashScreen: SplashScreen['hideSplashScreen'] = () => {};
