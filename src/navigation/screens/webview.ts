import { PdfComponent } from '@/features/webview/screens/PdfComponent';
import { UnsupportedPath } from '@/features/webview/screens/UnsupportedPath';
import { WebViewComponent } from '@/features/webview/screens/WebViewComponent';
import { WebViewEmbedSdkComponent } from '@/features/webview/screens/WebViewEmbedSdk';
import { WebViewServiceRequestComponent } from '@/features/webview/screens/WebViewServiceRequest';
import type { WebviewRouteParams } from '@/routes/params/webview';

import type { Screens } from '../Stack';

export const webviewScreens: Screens<keyof WebviewRouteParams> = {
  webview: { getComponent: () => WebViewComponent },
  'webview-service-request': { getComponent: () => WebViewServiceRequestComponent },
  'webview-embed-sdk': { getComponent: () => WebViewEmbedSdkComponent },
  pdf: { getComponent: () => PdfComponent },
  'wallet-pdf-viewer': { getComponent: () => PdfComponent },
  'unsupported-path': { getComponent: () => UnsupportedPath },
};
