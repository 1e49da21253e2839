import type { ViewInstance } from 'react-native';

import { fileNameOf, mediaTypeOf } from '@/platform/files';
import { type OutgoingFile, shareFiles } from '@/platform/share';
import { captureView } from '@/platform/viewCapture';
import type { WalletCardPhoto } from '@/shared/records/wallet';

import { WalletLogger } from './logger';

const JPEG = 'image/jpeg';

/** Shares the photos, then an image of each barcode view. One that can't be captured is left out. Never rejects. */
export async function shareCard(
  photos: WalletCardPhoto[],
  barcodes: { name: string; view?: ViewInstance | null }[],
  captureFailure = 'Error while generating barcode:',
) {
  const files: OutgoingFile[] = photos.map(({ path }) => ({
    name: fileNameOf(path),
    type: mediaTypeOf(path) ?? JPEG,
    location: path,
  }));
  for (const { name, view } of barcodes) {
    try {
      if (view) files.push({ name: `${name}.jpg`, type: JPEG, location: await captureView(view) });
    } catch (error) {
      WalletLogger.error(captureFailure, error);
    }
  }
  await shareFiles(files, { showAppsToView: true }).catch((error: unknown) =>
    WalletLogger.error('handleShare:', error),
  );
}
