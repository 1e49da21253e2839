import type { WebviewRouteParams } from '@/routes/params/webview';

import type { Screens } from '../Stack';
import { DocumentStandIn, standIn, UnsupportedPathStandIn } from '../StandIn';

export const webviewScreens: Screens<keyof WebviewRouteParams> = {
  webview: { getComponent: standIn('Webpagina') },
  'webview-service-request': { getComponent: standIn('Formulier') },
  'webview-embed-sdk': { getComponent: standIn('Online dienst') },
  pdf: { getComponent: () => DocumentStandIn },
  'wallet-pdf-viewer': { getComponent: () => DocumentStandIn },
  'unsupported-path': { getComponent: () => UnsupportedPathStandIn },
};
