import type { WalletRouteParams } from '@/routes/params/wallet';

import { picture } from '../../src/platform/simulated/samples.ts';
import type { Samples } from './types.ts';

const card = {
  id: 'sample',
  cardType: 'library',
  title: 'Bibliotheekkaart van Anna',
  usesBarcode: true,
  barcode: '5412345678908',
  format: 'ean13',
  comment: 'Ook geldig in de filialen',
  images: [{ path: picture.uri }],
};
const photo = { path: picture.uri, walletDir: 'documents' } as const;

export const wallet: Samples<keyof WalletRouteParams> = {
  'wallet-digital-wallet-camera': { params: { cardType: 'library', walletDir: 'digital-wallet' } },
  'wallet-digital-wallet-card-editor': { params: { ...card, routePath: 'wallet' } },
  'wallet-digital-wallet-card-detail': { params: { ...card, routePath: 'wallet' } },
  'wallet-documents-camera': { params: { walletDir: 'documents' } },
  'wallet-documents-detail': { params: photo },
  'wallet-media': { params: { ...photo, title: 'Onze straat', cardType: 'other' } },
  'uitpas-detail': { params: { title: 'UiTPAS' } },
};
