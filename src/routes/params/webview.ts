import type { ServiceRequest } from '@/shared/records/webview';

export type PdfParams = {
  url: string;
  title: string;
  headers?: Record<string, string>;
  viewedFromWalletOverview?: boolean;
  walletDir: 'documents' | 'certificates';
  id?: string;
};

export type WebviewRouteParams = {
  webview: { url: string; title?: string; type?: 'default' | 'service-request' };
  'webview-service-request': { serviceRequest: ServiceRequest; embedState?: object };
  /** `url` may contain "{token}", the placeholder of the single-sign-on token for `ssoName`. */
  'webview-embed-sdk': { url: string; ssoName?: string; title?: string };
  pdf: PdfParams;
  'wallet-pdf-viewer': PdfParams;
  'unsupported-path': undefined;
};
