import type { WebviewRouteParams } from '@/routes/params/webview';

import type { Samples } from './types.ts';

const letter = { title: 'Brief', url: '/brief.pdf', walletDir: 'documents' } as const;

export const webview: Samples<keyof WebviewRouteParams> = {
  webview: { params: { url: 'https://www.example.org/' } },
  'webview-service-request': { params: { serviceRequest: {} } },
  'webview-embed-sdk': { params: { url: 'https://www.example.org/' } },
  pdf: { params: letter },
  'wallet-pdf-viewer': { params: letter },
};
