/*
 * Keeps the store's data in `localStorage`, whose null for a missing key becomes undefined.
 */
import { createKeyValueStore } from './keyValueStore';

export const KeyValueStorage = createKeyValueStore({
  read: key => localStorage.getItem(key) ?? undefined,
  write: (key, text) => localStorage.setItem(key, text),
  delete: key => localStorage.removeItem(key),
  keys: () => Object.keys(localStorage),
  onOutsideChange(listener) {
    window.addEventListener('storage', event => {
      // `sessionStorage` sends this event too, and a null key means that everything was cleared.
      if (event.storageArea === localStorage && event.key !== null) {
        listener(event.key, event.oldValue ?? undefined, event.newValue ?? undefined);
      }
    });
  },
});
