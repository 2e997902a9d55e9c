export type StoredRecord = { value: string };

/** Positions of changed records in the list. For deleted records, the positions before the deletion. */
export type StorageChanges = { insertions: number[]; modifications: number[]; deletions: number[] };

export type StorageChangeListener = (records: StoredRecord[], changes: StorageChanges) => void;

/** Synchronous key-value store for strings that persists across app restarts. */
export type KeyValueStore = {
  getItem(key: string): string | undefined;
  setItem(key: string, text: string): void;
  removeItem(key: string): void;
  getAllKeys(): string[];
  /** Calls the listener whenever the key is inserted, modified or deleted anywhere in the app. */
  addListener(key: string, listener: StorageChangeListener): { remove(): void };
};

/** Platform-specific storage backend of `KeyValueStore`. */
export type StorageBackend = {
  read(key: string): string | undefined;
  write(key: string, text: string): void;
  delete(key: string): void;
  keys(): string[];
  /** Reports changes made outside of this store, such as in another browser tab. */
  onOutsideChange?(listener: (key: string, before: string | undefined, after: string | undefined) => void): void;
};
