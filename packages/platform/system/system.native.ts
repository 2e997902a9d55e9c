/*
 * Implements the system functions on a phone with Expo and React Native modules. The device id is
 * kept in the secure store and cached in memory, and event subscriptions are returned as plain
 * unsubscribe functions.
 */
import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { getRandomBytes, randomUUID } from 'expo-crypto';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { AppState, BackHandler, Dimensions, Platform } from 'react-native';
import type { AppLifecycleState as State, SystemApi } from './types';

const deviceIdName = 'device-id';

/**
 * Creates the id on the first call and stores it. On iOS, the option makes it readable while the
 * phone is locked, once it was unlocked after a restart, and keeps it from moving to another
 * device.
 */
function findDeviceId() {
  const stored = getItem(deviceIdName);
  if (stored) return stored;
  const id = randomUUID();
  setItem(deviceIdName, id, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY });
  return id;
}

/** Caches the device id, because each request includes it and Android's keystore is slow. */
let knownDeviceId: string | undefined;

function getDeviceId() {
  knownDeviceId ??= findDeviceId();
  return knownDeviceId;
}

// The system also reports states such as "unknown" and "extension", which count as background.
const toState = (state: string): State => (state === 'active' || state === 'inactive' ? state : 'background');

export const system: SystemApi = {
  getOS: () => (Platform.OS === 'ios' ? 'ios' : 'android'),
  // On Android `Platform.Version` is the API level, such as 34, so the release, such as "14",
  // comes from the constants.
  getOsVersion: () => (Platform.OS === 'android' ? Platform.constants.Release : String(Platform.Version)),
  getAppVersion: () => nativeApplicationVersion ?? 'unknown',
  getBuildNumber: () => nativeBuildVersion ?? 'unknown',
  getDeviceId,
  getRandomBytes,
  // React Native's `exitApp` has no effect on iOS, so false tells the caller that the app is still
  // open.
  exitApp() {
    BackHandler.exitApp();
    return Platform.OS !== 'ios';
  },
  getAppLifecycleState: () => toState(AppState.currentState),
  onAppLifecycleChange(listener) {
    const subscription = AppState.addEventListener('change', state => listener(toState(state)));
    return () => subscription.remove();
  },
  addBackHandler(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
  getPageOrigin: () => undefined,
  getWindowSize() {
    const { width, height } = Dimensions.get('window');
    return { width, height };
  },
  useNativeDriver: true,
};
