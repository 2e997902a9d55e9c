export type StoredRecord = { value: string };

/** Positions in the record list. A deleted key has no record any more; its former position is named. */
export type ChangeDescription = { insertions: number[]; modifications: number[]; deletions: number[] };

export type ChangeListener = (records: StoredRecord[], changes: ChangeDescription) => void;

/** Texts by key, read and written at once, kept across restarts of the app. */
export type KeyValueStore = {
  getItem(key: string): string | undefined;
  setItem(key: string, text: string): void;
  removeItem(key: string): void;
  getAllKeys(): string[];
  /** Calls the listener whenever the key is inserted, modified or deleted, whoever did it. */
  addListener(key: string, listener: ChangeListener): { remove(): void };
};

/** Where the texts lie: the part that differs between a phone and a browser. */
export type StorageMedium = {
  read(key: string): string | undefined;
  write(key: string, text: string): void;
  delete(key: string): void;
  keys(): string[];
  /** Announces changes that did not go through this store, such as those of another browser tab. */
  onOutsideChange?(listener: (key: string, before: string | undefined, after: string | undefined) => void): void;
};
