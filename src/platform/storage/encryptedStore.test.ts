import { openEncryptedStore } from '.';

jest.unmock('.');
jest.mock('../log', () => ({ AppLogger: { error() {} } }));
jest.mock('expo-crypto', () => ({
  getRandomBytes: (size: number) => crypto.getRandomValues(new Uint8Array(size)),
}));

let mockIsFailing = false;
jest.mock('expo-secure-store', () => {
  const keys = new Map<string, string>();
  return {
    getItem(name: string) {
      if (mockIsFailing) throw new Error('Could not decrypt the value');
      return keys.get(name);
    },
    setItem: (name: string, key: string) => void keys.set(name, key),
  };
});

// With another key a store reads nothing, and its next write replaces everything.
jest.mock('react-native-mmkv', () => {
  const files = new Map<string, { encryptionKey: string; entries: Map<string, string> }>();
  return {
    createMMKV({ id, encryptionKey }: { id: string; encryptionKey: string }) {
      if (files.get(id)?.encryptionKey !== encryptionKey)
        files.set(id, { encryptionKey, entries: new Map() });
      const { entries } = files.get(id)!;
      return { getString: entries.get.bind(entries), set: entries.set.bind(entries) };
    },
  };
});

test('the app starts while the keystore fails, and has its data back afterwards', () => {
  openEncryptedStore('state').set('name', 'Anna');

  mockIsFailing = true;
  const store = openEncryptedStore('state');
  expect(store.getString('name')).toBeUndefined();
  store.set('name', 'Maria');

  mockIsFailing = false;
  expect(openEncryptedStore('state').getString('name')).toBe('Anna');
});
