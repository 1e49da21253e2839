import { failIfAsked } from '../simulated/world';
import type { Storage } from './types';

// The browser stores plain text in `localStorage`, also where the phone encrypts.
export const openStore: Storage['openStore'] = (id = 'default') => {
  const prefix = `${id}/`;
  const keys = () =>
    Object.keys(localStorage)
      .filter((name) => name.startsWith(prefix))
      .map((name) => name.slice(prefix.length));
  const remove = (key: string) => {
    failIfAsked('store', prefix + key);
    localStorage.removeItem(prefix + key);
  };
  return {
    getString: (key) => localStorage.getItem(prefix + key) ?? undefined,
    set: (key, value) => {
      failIfAsked('store', prefix + key);
      localStorage.setItem(prefix + key, value);
    },
    contains: (key) => localStorage.getItem(prefix + key) !== null,
    delete: remove,
    keys,
    clear: () => keys().forEach(remove),
  };
};

export const openEncryptedStore: Storage['openEncryptedStore'] = openStore;
