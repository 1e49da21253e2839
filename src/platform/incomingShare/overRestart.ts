import { openStore } from '../storage';
import type { SharedFile } from './types';

// The system delivers a shared file only once, and the app may restart for a newer configuration just after that.
const store = openStore('start');
let received: SharedFile | null = null;

export function noteShare(share: SharedFile) {
  received = share;
}

export function keepShareOverRestart() {
  if (received) store.set('share', JSON.stringify(received));
}

export function takeKeptShare() {
  const kept = store.getString('share');
  if (!kept) return null;
  store.delete('share');
  received = JSON.parse(kept) as SharedFile;
  return received;
}
