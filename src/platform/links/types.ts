/** Outgoing links and incoming deep links. */
export interface Links {
  /**
   * Lets the system choose the app that opens the URL: call `openOutside` instead. For a page that this app claims,
   * Android chooses this app.
   */
  openWithSystem(url: string): Promise<void>;
  /** Opens a web page in the citizen's browser, also when this app claims it. */
  openInBrowser(url: string): Promise<void>;
  /** Opens a web page in a browser sheet above the app, unchecked: call `openInAppBrowser` instead. */
  openBrowserSheet(url: string): Promise<void>;
  /** Whether an app on this phone handles the URL; a tablet makes no calls, for example. Never rejects. */
  canOpenUrl(url: string): Promise<boolean>;
  initialLink(): Promise<string | null>;
  subscribeToLinks(listener: (url: string) => void): () => void;
}
