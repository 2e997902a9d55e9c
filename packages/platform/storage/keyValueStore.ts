/*
 * Turns a plain storage backend into a store that notifies listeners by key. Writes reach the
 * backend first and are then announced. Changes that the backend reports from outside take the
 * same path.
 */
import type { KeyValueStore, StorageBackend, StorageChangeListener, StorageChanges } from './types';

export function createKeyValueStore(medium: StorageBackend): KeyValueStore {
  const listeners = new Map<string, Set<StorageChangeListener>>();

  // Presents a key as a list of at most one record, so the changed position is always 0.
  function announce(key: string, before: string | undefined, after: string | undefined) {
    const changes: StorageChanges = { insertions: [], modifications: [], deletions: [] };
    if (after === undefined) changes.deletions.push(0);
    else if (before === undefined) changes.insertions.push(0);
    else changes.modifications.push(0);
    const records = after === undefined ? [] : [{ value: after }];
    // Loops over a copy, so that listeners can be added or removed meanwhile.
    for (const listener of [...(listeners.get(key) ?? [])]) listener(records, changes);
  }

  medium.onOutsideChange?.(announce);

  return {
    getItem: key => medium.read(key),
    getAllKeys: () => medium.keys(),
    setItem(key, text) {
      // Must be read before writing, since it decides between insertion and modification.
      const before = medium.read(key);
      medium.write(key, text);
      announce(key, before, text);
    },
    removeItem(key) {
      const before = medium.read(key);
      if (before === undefined) return;
      medium.delete(key);
      announce(key, before, undefined);
    },
    addListener(key, listener) {
      const ofKey = listeners.get(key) ?? new Set();
      listeners.set(key, ofKey.add(listener));
      return { remove: () => void ofKey.delete(listener) };
    },
  };
}
