import type { SecureStoreOptions } from 'expo-secure-store';
import type * as Mmkv from 'react-native-mmkv';

const secrets = new Map<string, { value: string; accessible: number | undefined }>();
const AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY = 1;
let isLocked = false;

/** As when a message wakes the app while the phone lies on the table. */
export const lock = (locked: boolean) => {
  isLocked = locked;
};

/** The names that the app has asked for: each time the phone decrypts, and draws nothing meanwhile. */
export const secretsRead: string[] = [];

export const ExpoSecureStore = {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  getValueWithKeySync(key: string, _options: SecureStoreOptions) {
    secretsRead.push(key);
    const secret = secrets.get(key);
    if (!secret) return null;
    if (isLocked && secret.accessible !== AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY) throw new Error('The phone is locked');
    return secret.value;
  },
  setValueWithKeySync: (value: string, key: string, { keychainAccessible: accessible }: SecureStoreOptions) =>
    void secrets.set(key, { value, accessible }),
};

/** A backup brings back the files of an app, but none of its secrets. */
export const restoreFromBackup = () => secrets.clear();

const stores = new Map<string, { key: string | undefined; store: Mmkv.MMKV }>();
const longestKey = { 'AES-128': 16, 'AES-256': 32 };

export const mmkv: Pick<typeof Mmkv, 'createMMKV' | 'deleteMMKV'> = {
  createMMKV({ id, encryptionKey: key, encryptionType = 'AES-128' } = { id: 'mmkv.default' }) {
    if (key && key.length > longestKey[encryptionType]) throw new Error('The encryption key is too long');
    const kept = stores.get(id);
    if (kept && kept.key !== key) throw new Error('Written with another key');
    const store = kept?.store ?? jest.requireActual<typeof Mmkv>('react-native-mmkv').createMMKV({ id });
    stores.set(id, { key, store });
    return store;
  },
  deleteMMKV: id => stores.delete(id),
};
