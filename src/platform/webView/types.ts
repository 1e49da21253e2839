import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { WebViewProps as LibraryProps } from 'react-native-webview';

export type WebViewHandle = {
  /** Runs a script in whichever page is shown: one that carries personal data must check `location.origin` first. */
  injectJavaScript(script: string): void;
};

export type PageMessage = {
  /** What the page passed to `window.ReactNativeWebView.postMessage`. */
  data: string;
  /** The origin of the frame that posted it; "null" when it has none. */
  origin: string;
  /** The first load of `url`, with its redirects, has not ended yet. */
  isFirstLoad: boolean;
};

export type LoadRequest = {
  url: string;
  /** Android always reports true. */
  isTopFrame: boolean;
  /** Android doesn't report it. */
  navigationType?: 'click' | 'formsubmit' | 'backforward' | 'reload' | 'formresubmit' | 'other';
  /** A redirect of the first load of `url`. */
  isFirstLoad: boolean;
};

export type LoadError = {
  /** The HTTP status or, when there was no response, the system's error code. */
  code: number;
  description: string;
};

/** Settings that only a phone's web view has. */
type PhoneSettings = Pick<
  LibraryProps,
  | 'downloadingMessage'
  | 'lackPermissionToDownloadMessage'
  | 'mediaCapturePermissionGrantType'
  | 'scrollEnabled'
  | 'textZoom'
> & {
  /** Sent with the first request. */
  headers?: Record<string, string>;
  /** The page offers a file at this URL. Only iOS reports it: Android saves the file by itself. */
  onDownload?(url: string): void;
};

export type WebViewProps = PhoneSettings & {
  ref?: Ref<WebViewHandle>;
  /** An http or https URL; anything else is a load error. A new URL, or a new `key`, starts a new view. */
  url: string;
  /** Names the frame for screen readers in the browser. */
  title?: string;
  /** Runs in every page before its own scripts. Android may be later than that. */
  scriptBeforeContent?: string;
  /** Runs in every page when it has loaded. */
  scriptAfterLoad?: string;
  /** Runs `scriptAfterLoad` in sub-frames too. Android can't. */
  injectsIntoSubFrames?: boolean;
  onMessage?(message: PageMessage): void;
  /**
   * False refuses the load. Asked for every load except a reload, a jump within the page and that of `url` itself; new
   * windows open in this view.
   */
  onShouldStartLoad?(request: LoadRequest): boolean;
  /** A load of the top frame has ended, successfully or not, at this URL. */
  onLoadEnd?(url: string): void;
  /** The page could not be loaded, or came with an error status. */
  onError?(error: LoadError): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
