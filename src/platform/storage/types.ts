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
  /** The store of that id; without an id the default one. Opened with a key, its contents are encrypted. */
  openStore(id?: string, encryptionKey?: string): KeyValueStore;
  /** A random key made at the first call on this installation and kept in the phone's secure key store. */
  installationKey(name: string): string;
}
