import { createTypeCheckingJsonParser, KeyValueStorage } from '@pelloq/platform/storage';
import { getStorageRetentionRule } from './storageRetentionRules';

const key = 'KEY_LAST_USER';

/** Call after each successful login. Deletes the stored data of the previous user if someone else has signed in. */
export function clearPreviousUserData(loginName: string) {
  const hash = hashName(loginName);
  if (getStoredHashes().includes(hash)) return;
  for (const name of KeyValueStorage.getAllKeys()) {
    if (getStorageRetentionRule(name) !== 'always') KeyValueStorage.removeItem(name);
  }
  KeyValueStorage.setItem(key, JSON.stringify([hash]));
}

/**
 * Stores the user's other login names, such as the phone number. A later login with any of them counts as the same
 * user.
 */
export function storeLoginNameHashes(names: (string | undefined)[]) {
  const known = new Set([...getStoredHashes(), ...names.filter(name => name !== undefined).map(hashName)]);
  KeyValueStorage.setItem(key, JSON.stringify([...known]));
}

/**
 * Call when another person could take over the login names, such as after the account was deleted. The next login then
 * counts as a different user.
 */
export const clearLoginNameHashes = () => KeyValueStorage.setItem(key, '[]');

/** Whether login names have been stored. Earlier app versions didn't store any. */
export const hasStoredLoginNameHashes = () => KeyValueStorage.getItem(key) !== undefined;

/**
 * Hashes a login name, because it stays on the phone after the sign-out. The hash is short enough that hundreds of
 * phone numbers share each value.
 */
const hashName = (name: string) =>
  [...name].reduce((hash, character) => (hash * 31 + character.charCodeAt(0)) % 16_777_213, 7);

const parseHashes = createTypeCheckingJsonParser([0]);
const getStoredHashes = () => parseHashes(KeyValueStorage.getItem(key)) ?? [];
