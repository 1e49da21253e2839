import { Directory } from 'expo-file-system';
import { PermissionsAndroid } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import ShareSheet from 'react-native-share';

import { device } from '../device';
import { CACHE_DIR, copyFile, toFileUrl, writeFile } from '../files';
import { shortenFileName, withoutSeparators } from '../files/paths';
import { inSystemWindow } from '../windows';
import type { OutgoingFile, Share } from './types';

export type { OutgoingFile } from './types';

const outbox = `${CACHE_DIR}/outbox`;

function emptyOutbox() {
  const folder = new Directory(toFileUrl(outbox));
  if (folder.exists) folder.delete();
}

/** The library can't rename a file, and on Android other apps can read only files in the cache. */
async function copyToOutbox(file: OutgoingFile, index = 0) {
  const [title = '', extension = ''] = withoutSeparators(file.name).split(/(\.\w+)$/);
  const path = `${outbox}/${index}/${shortenFileName(title, extension)}${extension}`;
  await ('content' in file ? writeFile(path, file.content) : copyFile(file.location, path));
  return path;
}

export const shareText: Share['shareText'] = async ({ message, url }) => {
  await inSystemWindow(() => ShareSheet.open({ message, ...(url && { url }), failOnCancel: false }));
};

export const shareFiles: Share['shareFiles'] = async (files, { showAppsToView } = {}) => {
  const [first] = files;
  if (!first) return;
  emptyOutbox();
  const urls = (await Promise.all(files.map(copyToOutbox))).map(toFileUrl);
  const sheet = {
    // Fewer Android apps accept a list than a single file.
    ...(urls.length === 1 ? { url: urls[0] } : { urls }),
    type: first.type,
    ...(showAppsToView && { showAppsToView }),
    failOnCancel: false,
  };
  await inSystemWindow(() => ShareSheet.open(sheet));
  // Android resolves before the receiving app has read the files: there they stay until the next share.
  if (device.system === 'ios') emptyOutbox();
};

export const saveToDownloads: Share['saveToDownloads'] = async (file, folder) => {
  if (device.system === 'ios') return shareFiles([file]);
  const name = withoutSeparators(file.name);
  emptyOutbox();
  const copy = await copyToOutbox(file);
  if (Number(device.systemVersion) < 29) {
    await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
    // `copyToMediaStore` misses the folder there. The types lack "uri", which copies a file.
    const path = `${BlobUtil.fs.dirs.LegacyDownloadDir}/${folder}/${name}`;
    await BlobUtil.fs.writeFile(path, copy, 'uri' as 'utf8');
  } else {
    await BlobUtil.MediaCollection.copyToMediaStore(
      { name, parentFolder: folder, mimeType: file.type },
      'Download',
      copy,
    );
  }
  emptyOutbox();
};
