import type { SecureStoreOptions } from 'expo-secure-store';
import type * as Mmkv from 'react-native-mmkv';

const secrets = new Map<string, { value: string; accessible: number | undefined }>();
const AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY = 1;
let isLocked = false;

/** Simulates a locked phone, on which a push message can still start the app. */
export const setLocked = (locked: boolean) => {
  isLocked = locked;
};

/** Keys that the app has read from secure storage. Each read blocks rendering while the phone decrypts the value. */
export const readSecrets: string[] = [];

export const ExpoSecureStore = {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  getValueWithKeySync(key: string, _options: SecureStoreOptions) {
    readSecrets.push(key);
    const secret = secrets.get(key);
    if (!secret) return null;
    if (isLocked && secret.accessible !== AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY) throw new Error('The phone is locked');
    return secret.value;
  },
  setValueWithKeySync: (value: string, key: string, { keychainAccessible: accessible }: SecureStoreOptions) =>
    void secrets.set(key, { value, accessible }),
};

/** Simulates a phone restored from a backup, which contains the app's files but not its secure storage. */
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
