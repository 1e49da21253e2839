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
  /** Opens a store that is encrypted with a key of this installation, which the keychain or keystore keeps. */
  openEncryptedStore(id: string): KeyValueStore;
}
