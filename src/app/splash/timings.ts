/** Milliseconds from the first drawing. */
export type SplashTimings = {
  /** When the system's own start picture goes. */
  systemSplash: number;
  /** When the app below the start picture is built. */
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

/** For citizens who asked their phone for less motion, and for whoever measures the start. */
export const none: SplashTimings = { systemSplash: 0, ready: 0, slideAt: 0, slide: 0, fadeAt: 0, fade: 0 };
