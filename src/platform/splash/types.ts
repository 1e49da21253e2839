/** The native splash screen, which covers the app until it is hidden. */
export interface SplashScreen {
  keepSplashScreen(): void;
  hideSplashScreen(): void;
}
