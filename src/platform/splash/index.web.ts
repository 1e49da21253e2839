import type { SplashScreen } from './types';

// A browser has no start picture of its own.
export const keepSplashScreen: SplashScreen['keepSplashScreen'] = () => {};
export const hideSplashScreen: SplashScreen['hideSplashScreen'] = () => {};
