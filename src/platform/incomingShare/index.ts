import { getShareExtensionKey, parseShareIntent, ShareIntentModule } from 'expo-share-intent';
import { Linking } from 'react-native';

import { device } from '../device';
import { CACHE_DIR, fileNameOf, moveFile, toFileUrl } from '../files';
import { AppLogger } from '../log';
import { noteShare, takeKeptShare } from './overRestart';
import { isShareLink } from './shareLink';
import type { IncomingShare, SharedFile } from './types';

export type { SharedFile } from './types';

function listen(listener: (file: SharedFile) => void) {
  const subscription = ShareIntentModule?.addListener('onChange', ({ value }) => {
    const [file] = parseShareIntent(value, {}).files ?? [];
    if (!file || !(file.mimeType === 'application/pdf' || /\.pdf$/i.test(file.fileName))) return;
    listener({ url: file.path, fileName: file.fileName });
  });
  return () => subscription?.remove();
}

/** On iOS the share extension puts the file in the app group's folder, which nothing empties. */
async function moveToCache(url: string) {
  const path = `${CACHE_DIR}/${fileNameOf(url)}`;
  await moveFile(url, path);
  return toFileUrl(path);
}

async function takeOver(file: SharedFile) {
  const share = device.system === 'ios' ? { ...file, url: await moveToCache(file.url) } : file;
  noteShare(share);
  return share;
}

/** Android ignores the URL. On iOS any other than a share's crashes the app. */
async function receive(url?: string | null) {
  if (device.system === 'ios' && !(url && isShareLink(url))) return;
  await ShareIntentModule?.getShareIntent(url ?? '');
  // After a restart the system reports the same URL again.
  await ShareIntentModule?.clearShareIntent(getShareExtensionKey());
}

let isStarting = false;

export const initialShare: IncomingShare['initialShare'] = async () => {
  const kept = takeKeptShare();
  let shared: SharedFile | undefined;
  const stop = listen((file) => {
    shared = file;
  });
  isStarting = true;
  try {
    await receive(await Linking.getInitialURL());
  } finally {
    isStarting = false;
    stop();
  }
  return shared ? takeOver(shared) : kept;
};

export const subscribeToShares: IncomingShare['subscribeToShares'] = (listener) => {
  const stop = listen((file) => {
    if (isStarting) return;
    takeOver(file).then(listener, (error: unknown) =>
      AppLogger.error('Could not read the shared file:', error),
    );
  });
  const links = Linking.addEventListener('url', ({ url }) => {
    if (isShareLink(url)) void receive(url);
  });
  return () => {
    links.remove();
    stop();
  };
};
