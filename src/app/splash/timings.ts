/** Milliseconds since the first render. */
export type SplashTimings = {
  /** When the native splash screen is hidden. */
  systemSplash: number;
  /** When the app mounts below the splash. */
  ready: number;
  slideAt: number;
  slide: number;
  fadeAt: number;
  fade: number;
};

export const usual: SplashTimings = {
  systemSplash: 150,
  ready: 180,
  slideAt: 1180,
  slide: 820,
  fadeAt: 3430,
  fade: 270,
};

/** No splash at all: for reduced motion, which the browser tests and the benchmark also use. */
export const none: SplashTimings = { systemSplash: 0, ready: 0, slideAt: 0, slide: 0, fadeAt: 0, fade: 0 };
