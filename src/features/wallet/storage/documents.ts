import { copyFile, deleteFile, fileExists, type FileLocation, mediaTypeOf } from '@/platform/files';
import { getSafeFileName, getUniqueFileNameForPath, walletFolder, type WalletKind } from '@/shared/wallet';

import { WalletLogger } from '../logger';
import { imageExtension } from './extensions';

/** Decides by the media type, or by the name when the type says neither PDF nor image. */
export const isPdf = ({ name, mimeType }: { name: string; mimeType?: string }) =>
  !mimeType?.startsWith('image/') && [mimeType, mediaTypeOf(name)].includes('application/pdf');

/** Copies an image into the wallet under a free name, and resolves to its path there. */
export async function saveDocument(source: FileLocation, name: string, kind: WalletKind) {
  const safeName = getSafeFileName(name);
  if (!safeName) throw new Error('The name has no letters');
  const { destinationPath } = await getUniqueFileNameForPath(
    walletFolder(kind),
    safeName,
    kind,
    imageExtension(source),
  );
  await copyFile(source, destinationPath);
  return destinationPath;
}

export async function renameDocument(path: string, name: string, kind: WalletKind) {
  const copy = await saveDocument(path, name, kind);
  try {
    await deleteFile(path);
  } catch (error) {
    // Otherwise every retry would add another copy.
    if (await fileExists(path)) await deleteFile(copy).catch(WalletLogger.error);
    throw error;
  }
}
