export { FILENAME_REGEX, getSafeFileName, getTitleFromFile } from './fileNames';
export {
  ABSOLUTE_DOCUMENTS_PATH,
  DIGITAL_WALLET,
  getFileExtensions,
  getFiles,
  getUniqueFileNameForPath,
  isWalletFile,
  isWalletKind,
  SUPPORTED_FILE_EXTENSIONS,
  walletFolder,
  type WalletKind,
} from './folders';
