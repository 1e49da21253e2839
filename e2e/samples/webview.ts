import type { WebviewRouteParams } from '@/routes/params/webview';

import type { Samples } from './types.ts';

const web = 'https://mijn.example.org/web';
const letter = { title: 'Brief', url: `${web}/documents/Brief.pdf`, walletDir: 'documents' } as const;
const serviceRequest = {
  title: 'Parkeerkaart',
  links: { embed: 'https://formulieren.example.org/parkeerkaart' },
};

export const webview: Samples<keyof WebviewRouteParams> = {
  webview: { params: { url: `${web}/app/uw-gezin`, title: 'Uw gezin' } },
  'webview-service-request': { params: { serviceRequest } },
  'webview-embed-sdk': { params: { url: `${web}/diensten/stadspas?token={token}`, ssoName: 'cvt-webview' } },
  pdf: { params: letter },
  'wallet-pdf-viewer': { params: { ...letter, viewedFromWalletOverview: true } },
};
