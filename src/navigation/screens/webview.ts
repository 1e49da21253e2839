import { UnsupportedPath } from '@/features/webview/screens/UnsupportedPath';
import { WebViewComponent } from '@/features/webview/screens/WebViewComponent';
import { WebViewServiceRequestComponent } from '@/features/webview/screens/WebViewServiceRequest';
import type { WebviewRouteParams } from '@/routes/params/webview';

import type { Screens } from '../Stack';
import { DocumentStandIn, standIn } from '../StandIn';

export const webviewScreens: Screens<keyof WebviewRouteParams> = {
  webview: { getComponent: () => WebViewComponent },
  'webview-service-request': { getComponent: () => WebViewServiceRequestComponent },
  'webview-embed-sdk': { getComponent: standIn('Online dienst') },
  pdf: { getComponent: () => DocumentStandIn },
  'wallet-pdf-viewer': { getComponent: () => DocumentStandIn },
  'unsupported-path': { getComponent: () => UnsupportedPath },
};
