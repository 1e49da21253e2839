/** A synchronous key-value store on the phone. */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  contains(key: string): boolean;
  delete(key: string): void;
  keys(): string[];
  clear(): void;
}

export interface Storage {
  /** Opens the store with this id, or the default store. With a key, its contents are encrypted. */
  openStore(id?: string, encryptionKey?: string): KeyValueStore;
  /** A random key, generated once per installation and kept in the keychain or keystore. */
  installationKey(name: string): string;
}
