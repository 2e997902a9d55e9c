import { getNavigationContainer } from '@pelloq/navigation/container';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { Signalo } from '@pelloq/push';
import {
  KEYS_AGREEMENT_AUTH_DATA,
  KEYS_AUTH_VISIBLE,
  KEYS_LEGAL_PERSON_AUTH_VISIBLE,
  KEYS_USER_TOKEN,
} from '../constants';

function minlogout() {
  KeyValueStorage.removeItem(KEYS_USER_TOKEN);
  Signalo.clearAccounts();
}

function logout() {
  minlogout();
  Signalo.resetBadgeNum();
  KeyValueStorage.setItem(KEYS_AUTH_VISIBLE, '0');
  KeyValueStorage.setItem(KEYS_LEGAL_PERSON_AUTH_VISIBLE, '0');
  KeyValueStorage.setItem(KEYS_AGREEMENT_AUTH_DATA, 'null');
}

/** The user may also read the terms that the login links to. */
export const isAtLogin = () => getNavigationContainer()?.getRootState()?.routes[0].name === 'LoginScreen';

/** Leaves nothing open: whatever it is belongs to the user who was signed in. Several may ask at once. */
export function showLogin() {
  if (isAtLogin()) return;
  getNavigationContainer()?.resetRoot({ index: 0, routes: [{ name: 'LoginScreen' }] });
}

export function signOut() {
  logout();
  showLogin();
}

/** The user's own record is not touched here: it goes with the token, through the app's global effects. */
export const useLogout = () => ({ logout, minAccountLogout: () => {} });

export const useMinLogout = () => ({ minlogout });
