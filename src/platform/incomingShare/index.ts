import { getShareExtensionKey, parseShareIntent, ShareIntentModule } from 'expo-share-intent';
import { Linking } from 'react-native';

import { noteShare, takeKeptShare } from './overRestart';
import { isShareLink } from './shareLink';
import type { IncomingShare, SharedFile } from './types';

export type { SharedFile } from './types';

function listen(listener: (file: SharedFile) => void) {
  const subscription = ShareIntentModule?.addListener('onChange', ({ value }) => {
    const [file] = parseShareIntent(value, {}).files ?? [];
    if (!file || !(file.mimeType === 'application/pdf' || /\.pdf$/i.test(file.fileName))) return;
    const share = { url: file.path, fileName: file.fileName };
    noteShare(share);
    listener(share);
  });
  return () => subscription?.remove();
}

let isStarting = false;

export const initialShare: IncomingShare['initialShare'] = async () => {
  let share = takeKeptShare();
  const stop = listen((file) => {
    share = file;
  });
  isStarting = true;
  try {
    await ShareIntentModule?.getShareIntent((await Linking.getInitialURL()) ?? '');
    await ShareIntentModule?.clearShareIntent(getShareExtensionKey());
  } finally {
    isStarting = false;
    stop();
  }
  return share;
};

export const subscribeToShares: IncomingShare['subscribeToShares'] = (listener) => {
  const stop = listen((file) => {
    if (!isStarting) listener(file);
  });
  const links = Linking.addEventListener('url', ({ url }) => {
    if (isShareLink(url)) ShareIntentModule?.getShareIntent(url);
  });
  return () => {
    links.remove();
    stop();
  };
};
