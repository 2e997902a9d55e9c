import { KeyValueStorage } from '@pelloq/platform/storage';
import { type CreditScoreUserInfo, initUserInfo } from './useUser';

/**
 * Returns functions to read and write a value that is stored on the device for this user. `prefix` is the start of the
 * storage key. Without a signed-in user, nothing is stored.
 */
export function createUserStorage<Value extends object>(prefix: string, { sysNo }: CreditScoreUserInfo) {
  const key = `${prefix}_${sysNo}`;
  const hasUser = sysNo !== initUserInfo.sysNo;

  return {
    read(): Value | undefined {
      try {
        // Drops null fields, so that callers can fill them with defaults.
        const value = hasUser && JSON.parse(KeyValueStorage.getItem(key) ?? 'null', (_, field) => field ?? undefined);
        return value && typeof value === 'object' ? value : undefined;
      } catch {
        return undefined;
      }
    },
    write(value: Value) {
      if (hasUser) KeyValueStorage.setItem(key, JSON.stringify(value));
    },
  };
}
