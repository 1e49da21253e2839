import type { WalletRouteParams } from '@/routes/params/wallet';

import { noBackButton, type Screens } from '../Stack';
import { standIn } from '../StandIn';

export const walletScreens: Screens<keyof WalletRouteParams> = {
  'wallet-overview': { getComponent: standIn('Wallet'), options: noBackButton },
  'wallet-attests-overview': { getComponent: standIn('Attesten in uw wallet') },
  'wallet-digital-wallet-overview': { getComponent: standIn('Kaarten') },
  'wallet-digital-wallet-camera': { getComponent: standIn('Kaart scannen') },
  'wallet-digital-wallet-card-editor': { getComponent: standIn('Kaart bewerken') },
  'wallet-digital-wallet-card-detail': { getComponent: standIn('Kaart') },
  'wallet-documents-overview': { getComponent: standIn('Documenten') },
  'wallet-documents-camera': { getComponent: standIn('Foto van een document') },
  'wallet-documents-detail': { getComponent: standIn('Document toevoegen') },
  'wallet-media': { getComponent: standIn('Foto') },
  'uitpas-detail': { getComponent: standIn('UiTPAS') },
};
