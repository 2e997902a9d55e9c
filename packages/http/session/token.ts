import { createTypeCheckingJsonParser, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';

/** Storage key of the sign-in's tokens. The approval center has a constant of the same name, with another value. */
export const KEYS_USER_TOKEN = 'KEYS_USER_TOKEN';

/** Tokens of the signed-in user, removed from the storage on sign-out. */
export type UserToken = { accToken: string; palvexToken: string };

const parseToken = createTypeCheckingJsonParser<UserToken>({ accToken: '', palvexToken: '' });

export const readToken = () => parseToken(KeyValueStorage.getItem(KEYS_USER_TOKEN));

export function useToken() {
  const [token, store] = useKeyValue(KEYS_USER_TOKEN, '', parseToken);

  return {
    token,
    isLogin: token !== undefined,
    saveToken: (next: UserToken) => store(JSON.stringify(next)),
    clear: () => KeyValueStorage.removeItem(KEYS_USER_TOKEN),
  };
}

/**
 * Returns a function that checks whether the same user is still signed in. A response must not be stored for another
 * user who has signed in meanwhile.
 */
export function createSameSignInCheck() {
  const token = KeyValueStorage.getItem(KEYS_USER_TOKEN);
  return () => KeyValueStorage.getItem(KEYS_USER_TOKEN) === token;
}
