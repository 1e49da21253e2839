import { getDocumentAsync } from 'expo-document-picker';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';

import type { Pickers } from './types';

export const pickFile: Pickers['pickFile'] = async (type) =>
  (await getDocumentAsync({ type })).assets?.[0] ?? null;

export const pickPictures: Pickers['pickPictures'] = async ({ quality = 1, limit = 1 } = {}) => {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    quality,
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
  });
  return assets ?? [];
};

export const takePicture: Pickers['takePicture'] = async ({ quality = 1, aspect } = {}) => {
  const { assets } = await launchCameraAsync({
    mediaTypes: 'images',
    quality,
    aspect,
    allowsEditing: !!aspect,
  });
  return assets?.[0] ?? null;
};
