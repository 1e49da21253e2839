import { copyFile, deleteFile, fileNameOf } from '@/platform/files';
import { openStore } from '@/platform/storage';
import type { WalletCard, WalletCardPhoto } from '@/shared/records/wallet';
import {
  ABSOLUTE_DOCUMENTS_PATH,
  DIGITAL_WALLET,
  getFiles,
  getSafeFileName,
  getUniqueFileNameForPath,
} from '@/shared/wallet';

import { WalletLogger } from '../logger';
import { DIGITAL_WALLET_STORAGE, saveToDWStorage, URI_PREFIX_FILE } from './cardStore';
import { imageExtension } from './extensions';

/** Copies a photo into the folder of the card photos. A failure is logged and resolves to undefined. */
async function onSaveImage(cardId: string, photo: WalletCardPhoto, index: number) {
  try {
    const { destinationPath } = await getUniqueFileNameForPath(
      ABSOLUTE_DOCUMENTS_PATH,
      `${cardId}_${index}_${getSafeFileName(fileNameOf(photo.path))}`,
      DIGITAL_WALLET,
      imageExtension(photo.path),
    );
    await copyFile(photo.path, destinationPath);
    return { ...photo, path: URI_PREFIX_FILE + destinationPath };
  } catch (error) {
    WalletLogger.error(error);
    return undefined;
  }
}

async function onSaveImages(cardId: string, photos: WalletCardPhoto[]) {
  const copies = await Promise.all(photos.map((photo, index) => onSaveImage(cardId, photo, index)));
  return copies.filter((copy) => copy !== undefined);
}

/** For files that no record refers to: a failure loses nothing, and is only logged. */
const onDeleteImage = ({ path }: WalletCardPhoto) => deleteFile(path).catch(WalletLogger.error);

const onDeleteImages = (photos: WalletCardPhoto[]) => Promise.all(photos.map(onDeleteImage));

/** The photos of the first list that the second lacks. */
export const photosWithout = (photos: WalletCardPhoto[], others: WalletCardPhoto[]) =>
  photos.filter(({ path }) => !others.some((other) => other.path === path));

/**
 * Stores a card whose `images` are picked photos, or some of the `stored` ones that it has now. It copies, then
 * writes, then deletes, so a rejection leaves the wallet as it was. `hasAllPhotos` is false when a copy failed.
 */
export async function saveCard({ images = [], ...card }: WalletCard, stored: WalletCardPhoto[] = []) {
  const removed = photosWithout(stored, images);
  const added = photosWithout(images, stored);
  const copies = await onSaveImages(card.id, added);
  const hasAllPhotos = copies.length === added.length;
  const photos = [...photosWithout(stored, removed), ...copies];
  try {
    if (!card.barcode && photos.length === 0) throw new Error('The card has neither a barcode nor a photo');
    if (!hasAllPhotos && removed.length > 0) throw new Error('A replacement photo could not be copied');
    saveToDWStorage({ images: photos, ...card });
  } catch (error) {
    await onDeleteImages(copies);
    throw error;
  }
  await onDeleteImages(removed);
  return { hasAllPhotos };
}

/** The ids of the cards that the citizen has deleted, until the next start. */
const DELETED_CARDS = openStore('wallet.deleted-cards');

/**
 * Deletes the record first, so that a failing store doesn't cost the card its photos. The record is restored when a
 * photo can't be deleted, so that the citizen can retry.
 */
export async function deleteCard(id: string, photos: WalletCardPhoto[] = []) {
  const record = DIGITAL_WALLET_STORAGE.getString(id);
  DELETED_CARDS.set(id, '');
  DIGITAL_WALLET_STORAGE.delete(id);
  try {
    for (const { path } of photos) await deleteFile(path);
  } catch (error) {
    if (record !== undefined) DIGITAL_WALLET_STORAGE.set(id, record);
    throw error;
  }
}

/**
 * For the start of the app, which may have ended during a delete: removes the photos that were left behind. Those of
 * other cards without a record stay, since the record may be all that was lost.
 */
export async function finishDeletes() {
  for (const id of DELETED_CARDS.keys()) {
    // A record is still there, or there again, when its delete has failed.
    if (!DIGITAL_WALLET_STORAGE.contains(id)) {
      const photos = await getFiles(ABSOLUTE_DOCUMENTS_PATH, DIGITAL_WALLET);
      for (const { filename, path } of photos) if (filename.startsWith(`${id}_`)) await deleteFile(path);
    }
    DELETED_CARDS.delete(id);
  }
}
