import { jsonLike, KeyValueStorage } from '@pelloq/platform/storage';
import { keptUntil } from './kept';

const key = 'KEY_LAST_USER';

/** Call after each successful login. Deletes the stored data of the previous user if someone else has signed in. */
export function rememberUser(loginName: string) {
  const hash = hashName(loginName);
  if (getStoredHashes().includes(hash)) return;
  for (const name of KeyValueStorage.getAllKeys()) {
    if (keptUntil(name) !== 'always') KeyValueStorage.removeItem(name);
  }
  KeyValueStorage.setItem(key, JSON.stringify([hash]));
}

/** Adds the user's other login names, so that they are recognized when they sign in by phone instead of by account. */
export function rememberNames(names: (string | undefined)[]) {
  const known = new Set([...getStoredHashes(), ...names.filter(name => name !== undefined).map(hashName)]);
  KeyValueStorage.setItem(key, JSON.stringify([...known]));
}

/** Call when the login names may pass to another person. The next login then counts as another user's. */
export const forgetNames = () => KeyValueStorage.setItem(key, '[]');

/** Whether login names have been stored. Earlier app versions didn't store any. */
export const hasTraces = () => KeyValueStorage.getItem(key) !== undefined;

/**
 * Hashes a login name, because it stays on the phone after the sign-out. The hash is short enough that hundreds of
 * phone numbers share each value.
 */
const hashName = (name: string) =>
  [...name].reduce((hash, character) => (hash * 31 + character.charCodeAt(0)) % 16_777_213, 7);

const parseHashes = jsonLike([0]);
const getStoredHashes = () => parseHashes(KeyValueStorage.getItem(key)) ?? [];
