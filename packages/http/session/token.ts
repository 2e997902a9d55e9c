import { jsonLike, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';

/** Where the tokens of the app's sign-in are kept. The approval center has a key of this name, with a value of its own. */
export const KEYS_USER_TOKEN = 'KEYS_USER_TOKEN';

/** Stored exactly while a user is signed in. */
export type UserToken = { accToken: string; palvexToken: string };

const parseToken = jsonLike<UserToken>({ accToken: '', palvexToken: '' });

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
 * Tells later whether the same sign-in still holds: an answer asked for by one user must not be stored for whoever has
 * signed in since.
 */
export function watchSignIn() {
  const atFirst = KeyValueStorage.getItem(KEYS_USER_TOKEN);
  return () => KeyValueStorage.getItem(KEYS_USER_TOKEN) === atFirst;
}
