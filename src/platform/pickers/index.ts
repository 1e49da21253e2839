import CropTool from '@bsky.app/expo-image-crop-tool';
import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';

import { CACHE_DIR, copyFile, mediaTypeOf, moveFile, toFileUrl } from '../files';
import { uniqueName } from '../files/paths';
import { inSystemWindow } from '../windows';
import { planPicture } from './planPicture';
import type { Crop, PickedPicture, Pickers } from './types';

export type { PickedPicture } from './types';

export const pickFile: Pickers['pickFile'] = async (type) =>
  (await inSystemWindow(() => getDocumentAsync({ type }))).assets?.[0] ?? null;

export const importPicture: Pickers['importPicture'] = async ({ uri, name }, options) => {
  const context = ImageManipulator.manipulate(toFileUrl(uri));
  // Decoded images hold much native memory, which the garbage collector doesn't see.
  const held: { release(): void }[] = [context];
  try {
    // The size is read from the decoded image: pickers may report it before rotation, or as 0.
    const original = await context.renderAsync();
    held.push(original);
    const { width, height } = original;
    const { isUnchanged, quality, picture } = planPicture(
      { name, type: mediaTypeOf(uri), width, height },
      options,
    );
    const id = uniqueName();
    const copy = toFileUrl(`${CACHE_DIR}/${id}/${picture.fileName}`);
    if (isUnchanged) {
      await copyFile(uri, copy);
    } else {
      const scaled = await context.resize({ width: picture.width, height: picture.height }).renderAsync();
      held.push(scaled);
      await moveFile((await scaled.saveAsync({ format: SaveFormat.JPEG, compress: quality })).uri, copy);
    }
    return { ...picture, id, uri: copy, fileSize: new File(copy).size };
  } finally {
    held.forEach((object) => object.release());
  }
};

export const pickPictures: Pickers['pickPictures'] = async ({ limit = 1, ...options } = {}) => {
  const { assets } = await inSystemWindow(() =>
    launchImageLibraryAsync({
      mediaTypes: 'images',
      quality: 1,
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
    }),
  );
  const pictures: PickedPicture[] = [];
  // One at a time: several decoded photos at once can exhaust the memory.
  for (const { uri, fileName } of assets ?? []) {
    pictures.push(await importPicture({ uri, name: fileName ?? undefined }, options));
  }
  return pictures;
};

export const requestCameraPermission: Pickers['requestCameraPermission'] = async () =>
  (await requestCameraPermissionsAsync()).granted;

/** The image picker's own crop step is always square on iOS. */
async function cropPicture(imageUri: string, { aspectRatio, cancelLabel, doneLabel }: Crop) {
  try {
    const { path } = await inSystemWindow(() =>
      CropTool.openCropperAsync({
        imageUri,
        aspectRatio,
        format: 'jpeg',
        cancelButtonText: cancelLabel,
        doneButtonText: doneLabel,
      }),
    );
    return path;
  } catch (error) {
    // The library has no error code for this.
    if (/cancelled/i.test(String(error))) return null;
    throw error;
  }
}

export const takePicture: Pickers['takePicture'] = async ({ crop, ...options } = {}) => {
  if (!(await requestCameraPermission())) throw new Error('No camera permission');
  const { assets } = await inSystemWindow(() => launchCameraAsync({ mediaTypes: 'images', quality: 1 }));
  const photo = assets?.[0];
  if (!photo) return null;
  const uri = crop ? await cropPicture(photo.uri, crop) : photo.uri;
  return uri ? importPicture({ uri, name: photo.fileName ?? undefined }, options) : null;
};
