import { WalletDigitalWalletCamera } from '@/features/wallet/screens/WalletDigitalWalletCamera';
import { WalletDigitalWalletCardDetail } from '@/features/wallet/screens/WalletDigitalWalletCardDetail';
import { WalletDigitalWalletCardEditor } from '@/features/wallet/screens/WalletDigitalWalletCardEditor';
import { WalletDocumentsCamera } from '@/features/wallet/screens/WalletDocumentsCamera';
import { WalletDocumentsDetail } from '@/features/wallet/screens/WalletDocumentsDetail';
import {
  WalletAttestsOverview,
  WalletDigitalWalletOverview,
  WalletDocumentsOverview,
} from '@/features/wallet/screens/WalletLists';
import { WalletMedia } from '@/features/wallet/screens/WalletMedia';
import { WalletOverview } from '@/features/wallet/screens/WalletOverview';
import { UitPasDetail } from '@/features/wallet/uitpas/UitPasDetail';
import { translate } from '@/i18n';
import type { WalletRouteParams } from '@/routes/params/wallet';

import { noBackButton, type Screens } from '../Stack';

const adding = { title: translate('wallet:addModal.header.value') };

export const walletScreens: Screens<keyof WalletRouteParams> = {
  'wallet-overview': { getComponent: () => WalletOverview, options: noBackButton },
  'wallet-attests-overview': { getComponent: () => WalletAttestsOverview },
  'wallet-digital-wallet-overview': { getComponent: () => WalletDigitalWalletOverview },
  'wallet-digital-wallet-camera': { getComponent: () => WalletDigitalWalletCamera },
  'wallet-digital-wallet-card-editor': {
    getComponent: () => WalletDigitalWalletCardEditor,
    options: { title: translate('wallet:addModal.addDigitalWallet.header.value') },
  },
  'wallet-digital-wallet-card-detail': { getComponent: () => WalletDigitalWalletCardDetail },
  'wallet-documents-overview': { getComponent: () => WalletDocumentsOverview },
  'wallet-documents-camera': { getComponent: () => WalletDocumentsCamera, options: adding },
  'wallet-documents-detail': { getComponent: () => WalletDocumentsDetail, options: adding },
  'wallet-media': { getComponent: () => WalletMedia, options: adding },
  'uitpas-detail': {
    getComponent: () => UitPasDetail,
    options: { headerBackTitle: translate('wallet:header.value') },
  },
};
