import type { CardType, WalletCard } from '@/shared/records/wallet';
import type { WalletKind } from '@/shared/wallet';

/** `routePath` "wallet" marks a card that is already stored. */
type WalletCardParams = Partial<WalletCard> & { routePath?: 'wallet' };

export type WalletMediaParams = {
  path: string;
  title?: string;
  walletDir: WalletKind;
  /** The image is already in the wallet. */
  viewedFromWalletOverview?: boolean;
  /** The line that says when it was saved. */
  lastModified?: string;
  cardType?: CardType;
};

export type WalletRouteParams = {
  'wallet-overview': undefined;
  'wallet-attests-overview': undefined;
  'wallet-digital-wallet-overview': undefined;
  'wallet-digital-wallet-camera': { cardType: CardType; walletDir: WalletKind };
  'wallet-digital-wallet-card-editor': WalletCardParams;
  'wallet-digital-wallet-card-detail': WalletCardParams;
  'wallet-documents-overview': undefined;
  'wallet-documents-camera': { walletDir: WalletKind };
  'wallet-documents-detail': { path: string; walletDir: WalletKind; isCameraCapture?: boolean };
  'wallet-media': WalletMediaParams;
  'uitpas-detail': { title?: string; routePath?: 'wallet' };
};
