import { writeFile } from '@/platform/files';
import { shareFiles } from '@/platform/share';
import type { PdfParams } from '@/routes/params/webview';
import { getUniqueFileNameForPath, walletFolder } from '@/shared/wallet';

import { cleanTitle, DEFAULT_NAME, nameInHeader } from './fileNames';

export type PdfDocument = { bytes: Uint8Array; contentDisposition?: string | null };

export function sourceKind(url: string) {
  if (/^https?:/i.test(url)) return 'remote';
  return url.startsWith('data:') ? 'data' : 'file';
}

/** A few bytes may come before the header. */
export const isPdf = (bytes: Uint8Array) => String.fromCharCode(...bytes.subarray(0, 1024)).includes('%PDF-');

/** A newer certificate replaces the one of the same name; unnamed ones, and all other documents, get a free name. */
export async function saveToWallet({ bytes, contentDisposition }: PdfDocument, params: PdfParams) {
  const { title = '', id } = params;
  // A tenant's message can open the viewer with any params, but they are always text.
  const walletDir = params.isOwnDownload === true ? params.walletDir : 'documents';
  const name = contentDisposition ? nameInHeader(contentDisposition) : cleanTitle(title);
  const folder = walletFolder(walletDir, id);
  if (walletDir === 'certificates' && name !== DEFAULT_NAME) {
    return writeFile(`${folder}${name}.pdf`, bytes, { overwrite: true });
  }
  const { destinationPath } = await getUniqueFileNameForPath(folder, name, walletDir, 'pdf');
  return writeFile(destinationPath, bytes);
}

export function shareDocument({ bytes }: PdfDocument, { url, title = '' }: PdfParams) {
  const ownName = sourceKind(url) === 'file' && title.replace(/\.pdf$/i, '');
  return shareFiles([
    { name: `${ownName || cleanTitle(title)}.pdf`, type: 'application/pdf', content: bytes },
  ]);
}
