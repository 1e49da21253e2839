import { WalletLogger } from '../logger';

/** The lower-cased text after the last dot, or the whole text when it has none. */
function getExtensionFromFile(filename: string) {
  const extension = filename.split('.').pop()?.toLowerCase();
  // The name itself stays out of the log: the citizen chose it.
  if (!extension) WalletLogger.error('No valid fullFileName value:', filename ? 'ends in a dot' : 'empty');
  return extension || undefined;
}

export const imageExtension = (filename: string) => getExtensionFromFile(filename) ?? 'jpeg';
