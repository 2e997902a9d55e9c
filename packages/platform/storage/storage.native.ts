import { getRandomBytes } from 'expo-crypto';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { createMMKV, deleteMMKV } from 'react-native-mmkv';
import { toHex } from '../toHex';
import { createKeyValueStore } from './keyValueStore';

const storeId = 'app';
const keyName = 'storage-key';

function readEncryptionKey() {
  const stored = getItem(keyName);
  if (stored) return stored;
  // Deletes the existing data, which can't be decrypted without its key. The key is missing after the phone was
  // restored from a backup.
  deleteMMKV(storeId);
  const key = toHex(getRandomBytes(16));
  setItem(keyName, key, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY });
  return key;
}

const store = createMMKV({ id: storeId, encryptionKey: readEncryptionKey(), encryptionType: 'AES-256' });

export const KeyValueStorage = createKeyValueStore({
  read: key => store.getString(key),
  write: (key, text) => store.set(key, text),
  delete: key => void store.remove(key),
  keys: () => store.getAllKeys(),
});
