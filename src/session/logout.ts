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

/** Whether the user is on the login screen, or on a screen opened from it, such as the terms of service. */
export const isLoginOpen = () => getNavigationContainer()?.getRootState()?.routes[0].name === 'LoginScreen';

/**
 * Replaces all open screens with the login screen, because they show the previous user's data. Can safely be called
 * several times.
 */
export function showLogin() {
  if (isLoginOpen()) return;
  getNavigationContainer()?.resetRoot({ index: 0, routes: [{ name: 'LoginScreen' }] });
}

export function signOut() {
  logout();
  showLogin();
}

/**
 * Functions for signing out. They don't delete the user record, because `GlobalEffects` does so once the login token is
 * gone.
 */
export const useLogout = () => ({ logout, minAccountLogout: () => {} });

export const useMinLogout = () => ({ minlogout });
