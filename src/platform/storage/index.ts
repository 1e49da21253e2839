import { getRandomBytes } from 'expo-crypto';
import * as keyStore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';

import type { Storage } from './types';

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

export const installationKey: Storage['installationKey'] = (name) => {
  const stored = keyStore.getItem(name, options);
  if (stored) return stored;
  // 24 bytes make 32 characters, the longest key that a store takes.
  const key = btoa(String.fromCharCode(...getRandomBytes(24)));
  keyStore.setItem(name, key, options);
  return key;
};
