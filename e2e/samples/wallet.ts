import type { WalletRouteParams } from '@/routes/params/wallet';

import { file, picture } from '../../src/platform/simulated/samples.ts';
import type { Samples, Setup } from './types.ts';

const libraryCard = {
  cardType: 'library',
  title: 'Bibliotheekkaart van Anna',
  usesBarcode: true,
  barcode: '5412345678908',
  format: 'ean13',
  comment: 'Ook geldig in de filialen',
};
const card = { ...libraryCard, id: 'sample', images: [{ path: picture.uri }], routePath: 'wallet' as const };
const photo = { path: picture.uri, walletDir: 'documents' } as const;
const pass = { points: 42, cards: [{ number: '0930012345615', status: 'ACTIVE', region: 'Regio Korvaal' }] };

const filled: Setup = {
  state: { wallet: { hasCompletedFirstUse: true, hasEnabledBiometrics: 'enabled' }, uitpas: pass },
  storage: {
    'wallet.digital-wallet/sample': JSON.stringify(libraryCard),
    'wallet.digital-wallet/uitpas': JSON.stringify({ ...pass, cardType: 'uitpas', title: 'UiTPAS' }),
  },
  files: {
    'wallet/certificates/Attest van woonst.pdf': file.uri,
    'wallet/certificates/Attest van gezinssamenstelling.pdf': file.uri,
    'wallet/documents/Huurcontract.pdf': file.uri,
    'wallet/documents/Aanslagbiljet verkeersbelasting.pdf': file.uri,
  },
};

export const wallet: Samples<keyof WalletRouteParams> = {
  'wallet-overview': {
    ...filled,
    reachedBy: { from: 'wallet-overview', steps: [{ role: 'button', name: 'Wallet ontgrendelen' }] },
  },
  'wallet-attests-overview': filled,
  'wallet-digital-wallet-overview': filled,
  'wallet-digital-wallet-camera': { ...filled, params: { cardType: 'library', walletDir: 'digital-wallet' } },
  'wallet-digital-wallet-card-editor': { ...filled, params: card },
  'wallet-digital-wallet-card-detail': { ...filled, params: card },
  'wallet-documents-overview': filled,
  'wallet-documents-camera': { ...filled, params: { walletDir: 'documents' } },
  'wallet-documents-detail': { ...filled, params: photo },
  'wallet-media': { ...filled, params: { ...photo, title: 'Onze straat', cardType: 'other' } },
  'uitpas-detail': { ...filled, params: { title: 'UiTPAS' }, worksWithoutData: true },
};
