import { KeyValueStorage } from '@pelloq/platform/storage';
import { type CreditScoreUserInfo, initUserInfo } from './useUser';

/** What the device remembers for one user under a key's beginning. Nobody has nothing. */
export function ownStorage<Value extends object>(prefix: string, { sysNo }: CreditScoreUserInfo) {
  const key = `${prefix}_${sysNo}`;
  const isSomebody = sysNo !== initUserInfo.sysNo;

  return {
    read(): Value | undefined {
      try {
        // A field that is null isn't there, so that what stands in for it is taken.
        const value =
          isSomebody && JSON.parse(KeyValueStorage.getItem(key) ?? 'null', (_, field) => field ?? undefined);
        return value && typeof value === 'object' ? value : undefined;
      } catch {
        return undefined;
      }
    },
    write(value: Value) {
      if (isSomebody) KeyValueStorage.setItem(key, JSON.stringify(value));
    },
  };
}
