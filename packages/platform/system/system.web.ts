/*
 * Implements the system functions for a browser, partly with real browser values and partly with
 * the simulated phone's settings. Importing it also runs `hiddenLayout` and `spaceKey`, which
 * change measuring and key handling for the whole page.
 */
import { recordNativeCall, simulatedPhoneSettings } from '../browser-phone';
import { KeyValueStorage } from '../storage';
import { toHex } from '../toHex';
import { getAppLifecycleState, onAppLifecycleChange } from './appLifecycle';
import { addBackHandler } from './backKey';
import './hiddenLayout';
import './spaceKey';
import type { SystemApi } from './types';

const deviceIdKey = 'device-id';

const getRandomBytes = (length: number) => crypto.getRandomValues(new Uint8Array(length));

/**
 * The id lives in the key-value store, so clearing the browser's storage leads to a new one.
 */
function getDeviceId() {
  const stored = KeyValueStorage.getItem(deviceIdKey);
  if (stored) return stored;
  const id = toHex(getRandomBytes(16));
  KeyValueStorage.setItem(deviceIdKey, id);
  return id;
}

/**
 * Simulates closing the app. A web page can't close itself, so its whole content is hidden until the page is reloaded.
 */
function exitApp() {
  // Leaves before anything is recorded or hidden.
  if (simulatedPhoneSettings.os === 'ios') return false;
  recordNativeCall('system', 'exitApp');
  const notice = document.createElement('p');
  notice.id = 'app-closed';
  notice.textContent = '应用已关闭，刷新页面可重新打开';
  const style = document.createElement('style');
  // `!important` also beats inline styles, and the rule covers elements that are added to the body
  // later. Only the notice is exempt.
  style.textContent = `
    body > :not(#app-closed) { display: none !important }
    #app-closed { margin: 40vh 24px 0; text-align: center; color: #8b9098; font: 15px system-ui, sans-serif }`;
  document.head.append(style);
  document.body.append(notice);
  return true;
}

export const system: SystemApi = {
  getOS: () => simulatedPhoneSettings.os,
  // A configured version wins. Otherwise it depends on the system set at the time of the call,
  // such as "14" for Android.
  getOsVersion: () => simulatedPhoneSettings.osVersion ?? (simulatedPhoneSettings.os === 'android' ? '14' : '17.5'),
  getAppVersion: () => 'unknown',
  getBuildNumber: () => 'unknown',
  getDeviceId,
  getRandomBytes,
  exitApp,
  getAppLifecycleState,
  onAppLifecycleChange,
  addBackHandler,
  getPageOrigin: () => location.origin,
  getWindowSize: () => ({ width: window.innerWidth, height: window.innerHeight }),
  useNativeDriver: false,
};
