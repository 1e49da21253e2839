import { getRandomBytes } from 'expo-crypto';
import * as keyStore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';

import { AppLogger } from '../log';
import type { KeyValueStore, Storage } from './types';

export const openStore: Storage['openStore'] = (id = 'default', encryptionKey) => {
  const store = createMMKV({
    id,
    encryptionKey,
    encryptionType: encryptionKey ? 'AES-256' : undefined,
    // By default a damaged file is emptied, and the wallet's store holds the only copy of the cards.
    recoveryStrategy: 'recover-on-error',
  });
  return {
    getString: (key) => store.getString(key),
    set: (key, value) => store.set(key, value),
    contains: (key) => store.contains(key),
    delete: (key) => {
      // `remove` returns false both for an absent key and for a failed write.
      if (!store.remove(key) && store.contains(key)) throw new Error(`Could not delete the key "${key}"`);
    },
    keys: () => store.getAllKeys(),
    clear: () => store.clearAll(),
  };
};

// Readable while the phone is locked, so that a background start doesn't generate a second key. Excluded from backups,
// which also contain the state that it encrypts.
const options = { keychainAccessible: keyStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

function installationKey(name: string) {
  const stored = keyStore.getItem(name, options);
  if (stored) return stored;
  // 24 bytes make 32 characters, the longest key that a store takes.
  const key = btoa(String.fromCharCode(...getRandomBytes(24)));
  keyStore.setItem(name, key, options);
  return key;
}

/** Keeps its entries until the app ends. */
function openMemoryStore(): KeyValueStore {
  const entries = new Map<string, string>();
  return {
    getString: (key) => entries.get(key),
    set: (key, value) => void entries.set(key, value),
    contains: (key) => entries.has(key),
    delete: (key) => void entries.delete(key),
    keys: () => [...entries.keys()],
    clear: () => entries.clear(),
  };
}

export const openEncryptedStore: Storage['openEncryptedStore'] = (id) => {
  try {
    return openStore(id, installationKey(id));
  } catch (error) {
    // The keystore may work again at the next start, so the store itself is left untouched. On some phones it never
    // does: they start anew each time.
    AppLogger.error('Opened an empty store in place of the encrypted one:', error);
    return openMemoryStore();
  }
};
