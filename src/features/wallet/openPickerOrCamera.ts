import { translate } from '@/i18n';
import { pickPictures, takePicture } from '@/platform/pickers';
import { ensureCameraAccess } from '@/shared/ensureCameraAccess';
import type { WalletCardPhoto } from '@/shared/records/wallet';

import { WalletLogger } from './logger';

/** The proportions of a bank card (ISO/IEC 7810 ID-1). */
const WALLET_CARD_SIZE = { width: 85.6, height: 53.98 };

export type PhotoSource = 'camera' | 'library';

async function pick(source: PhotoSource) {
  if (source === 'library') return (await pickPictures())[0];
  if (!(await ensureCameraAccess())) return undefined;
  return takePicture({
    crop: {
      aspectRatio: WALLET_CARD_SIZE.width / WALLET_CARD_SIZE.height,
      cancelLabel: translate('general.cancel.title'),
      doneLabel: translate('general.confirm.title'),
    },
  });
}

/** One photo of a card; undefined when the citizen cancels or refuses, and after a failure, which is logged. */
export async function openPickerOrCamera(source: PhotoSource): Promise<WalletCardPhoto | undefined> {
  const picture = await pick(source).catch((error: unknown) =>
    WalletLogger.error('Could not get a photo: ', error),
  );
  if (!picture) return undefined;
  const { type: mimeType, height, width, uri, fileSize } = picture;
  if (source === 'camera') WalletLogger.info('cropped response', { mimeType, height, width, fileSize });
  return { mime: mimeType, height, width, path: uri, size: fileSize };
}
