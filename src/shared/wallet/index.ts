export { getSafeFileName, getTitleFromFile } from './fileNames';
export {
  ABSOLUTE_DOCUMENTS_PATH,
  DIGITAL_WALLET,
  getFiles,
  getUniqueFileNameForPath,
  isWalletFile,
  walletFolder,
  type WalletKind,
} from './folders';
