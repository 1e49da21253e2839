export type WalletRouteParams = {
  'wallet-overview': undefined;
  'wallet-attests-overview': undefined;
  'wallet-digital-wallet-overview': undefined;
  'wallet-digital-wallet-camera': undefined;
  'wallet-digital-wallet-card-editor': undefined;
  'wallet-digital-wallet-card-detail': undefined;
  'wallet-documents-overview': undefined;
  'wallet-documents-camera': undefined;
  'wallet-documents-detail': undefined;
  'wallet-media': undefined;
  'uitpas-detail': undefined;
};
