import type { ServiceRequest } from '@/shared/records/webview';

export type WebviewParams = {
  url: string;
  title?: string;
  backLabel?: string;
  type?: 'default' | 'service-request';
};

export type PdfParams = {
  /** An http or https URL, which is requested with `headers`; a base64 data URL; or a file's location. */
  url: string;
  title: string;
  headers?: Record<string, string>;
  viewedFromWalletOverview?: boolean;
  walletDir: 'documents' | 'certificates';
  /** The web application or a government form offers it as a download. */
  isOwnDownload?: boolean;
  /** Documents with the same id are saved in one subfolder. */
  id?: string;
};

export type WebviewServiceRequestParams = { serviceRequest: ServiceRequest; embedState?: object };

type WebviewEmbedSdkParams = {
  /** May contain "{token}", the placeholder of the single-sign-on token for `ssoName`. */
  url: string;
  ssoName?: string;
  title?: string;
  /** A tester typed the URL, so it gets a token whoever owns `ssoName`. Ignored in a store build. */
  isTypedByTester?: boolean;
};

export type WebviewRouteParams = {
  webview: WebviewParams;
  'webview-service-request': WebviewServiceRequestParams;
  'webview-embed-sdk': WebviewEmbedSdkParams;
  pdf: PdfParams;
  'wallet-pdf-viewer': PdfParams;
  'unsupported-path': undefined;
};
