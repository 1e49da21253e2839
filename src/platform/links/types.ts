/** Links that leave the app and links that reach it. */
export interface Links {
  /** Hands the address to the system unchecked: everybody but `openOutside` calls that instead. */
  openWithSystem(url: string): Promise<void>;
  /** Opens a web page in a browser sheet above the app, unchecked: call `openInAppBrowser` instead. */
  openBrowserSheet(url: string): Promise<void>;
  /** Whether an app on this phone handles the URL; a tablet makes no calls, for example. Never rejects. */
  canOpenUrl(url: string): Promise<boolean>;
  initialLink(): Promise<string | null>;
  subscribeToLinks(listener: (url: string) => void): () => void;
}
