/** Outgoing links and incoming deep links. */
export interface Links {
  /** Opens the URL without validating it: call `openOutside` instead. */
  openWithSystem(url: string): Promise<void>;
  /** Opens a web page in a browser sheet above the app, unchecked: call `openInAppBrowser` instead. */
  openBrowserSheet(url: string): Promise<void>;
  /** Whether an app on this phone handles the URL; a tablet makes no calls, for example. Never rejects. */
  canOpenUrl(url: string): Promise<boolean>;
  initialLink(): Promise<string | null>;
  subscribeToLinks(listener: (url: string) => void): () => void;
}
