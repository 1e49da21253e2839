import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

import {
  DOCUMENT_DIR,
  type FileEntry,
  fileExists,
  listFolder,
  shortenFileName,
  toPath,
} from '@/platform/files';

export const DIGITAL_WALLET = 'digital-wallet';
const SUPPORTED_FILE_EXTENSIONS = { images: ['jpeg', 'jpg', 'png'], pdf: ['pdf'] };

const { images, pdf } = SUPPORTED_FILE_EXTENSIONS;
const extensions = { [DIGITAL_WALLET]: images, documents: [...images, ...pdf], certificates: pdf };

/** The name of a wallet folder. It travels between screens as the route param `walletDir`. */
export type WalletKind = keyof typeof extensions;

const isWalletKind = (value: unknown): value is WalletKind =>
  typeof value === 'string' && Object.keys(extensions).includes(value);

const getFileExtensions = (kind?: string) => (isWalletKind(kind) ? extensions[kind] : []);

const walletRoot = `${DOCUMENT_DIR}/wallet/`;

/** The folder of a kind, with a trailing slash. The files of one item, such as a message, share a subfolder. */
export const walletFolder = (kind: WalletKind, itemId?: string) =>
  `${walletRoot}${kind}/${itemId ? `${bytesToHex(md5(utf8ToBytes(itemId)))}/` : ''}`;

/** The folder of the card photos. */
export const ABSOLUTE_DOCUMENTS_PATH = walletFolder(DIGITAL_WALLET);

/** Check a location from route params with this before deleting or sharing it: any link can supply one. */
export function isWalletFile(location: string) {
  const path = toPath(location);
  return path.startsWith(walletRoot) && !path.split('/').includes('..');
}

/** The files of that kind in a folder and its subfolders, in no particular order. */
export async function getFiles(folder: string, kind: WalletKind): Promise<FileEntry[]> {
  const isAccepted = ({ filename }: FileEntry) =>
    getFileExtensions(kind).some((extension) => filename.includes(`.${extension}`));
  const lists = await Promise.all(
    (await listFolder(folder)).map((entry) =>
      entry.type === 'directory' ? getFiles(entry.path, kind) : [entry].filter(isAccepted),
    ),
  );
  return lists.flat();
}

/** The first of "name", "name_1", "name_2"… that is free in the folder (which ends in "/") and its subfolders. */
export async function getUniqueFileNameForPath(
  folder: string,
  baseName: string,
  kind: WalletKind,
  extension: string,
) {
  if (`${baseName}${extension}`.includes('/')) throw new Error('A file name may not contain "/"');
  const taken = new Set((await getFiles(folder, kind)).map(({ filename }) => filename));
  for (let number = 0; ; number++) {
    const suffix = number === 0 ? '' : `_${number}`;
    const uniqueFileName = shortenFileName(baseName, `${suffix}.${extension}`) + suffix;
    const filename = `${uniqueFileName}.${extension}`;
    const destinationPath = folder + filename;
    // The listing misses other extensions, and names that the file system considers equal (case, composed accents).
    if (!taken.has(filename) && !(await fileExists(destinationPath)))
      return { uniqueFileName, destinationPath };
  }
}
