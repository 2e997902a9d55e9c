/** Entry of the browser's file table. Directories have no content. */
export type StoredFile = { content?: Blob; lastModified: number };

/** Storage for the simulated phone's files and directories. Paths have no "file://" prefix and aren't encoded. */
export type BrowserFileStore = {
  read(path: string): Promise<StoredFile | undefined>;
  write(path: string, file: StoredFile): Promise<void>;
  /** Returns all entries of a directory, including nested ones. */
  pathsBelow(directory: string): Promise<string[]>;
  delete(paths: string[]): Promise<void>;
};

const storeName = 'files';

function openDatabase() {
  return new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('phone-files', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(storeName);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function databaseTable(): BrowserFileStore {
  let database: Promise<IDBDatabase> | undefined;

  async function run<Result>(mode: IDBTransactionMode, act: (store: IDBObjectStore) => IDBRequest<Result> | undefined) {
    database ??= openDatabase();
    const transaction = (await database).transaction(storeName, mode);
    return new Promise<Result | undefined>((resolve, reject) => {
      const request = act(transaction.objectStore(storeName));
      transaction.oncomplete = () => resolve(request?.result);
      transaction.onerror = () => reject(transaction.error);
      transaction.onabort = () => reject(transaction.error);
    });
  }

  return {
    read: path => run<StoredFile>('readonly', store => store.get(path)),
    write: async (path, file) => void (await run('readwrite', store => store.put(file, path))),
    async pathsBelow(directory) {
      const range = IDBKeyRange.bound(`${directory}/`, `${directory}0`, true, true);
      return ((await run('readonly', store => store.getAllKeys(range))) ?? []) as string[];
    },
    async delete(paths) {
      await run('readwrite', store => {
        for (const path of paths) store.delete(path);
        return undefined;
      });
    },
  };
}

/** In-memory fallback for browsers without storage, as in tests. Files are lost when the page closes. */
function memoryTable(): BrowserFileStore {
  const files = new Map<string, StoredFile>();
  return {
    read: async path => files.get(path),
    write: async (path, file) => void files.set(path, file),
    pathsBelow: async directory => [...files.keys()].filter(path => path.startsWith(`${directory}/`)),
    async delete(paths) {
      for (const path of paths) files.delete(path);
    },
  };
}

export const browserFileStore = typeof indexedDB === 'undefined' ? memoryTable() : databaseTable();
