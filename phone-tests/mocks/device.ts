/*
 * Describes a fixed phone and the installed app to the modules that ask for them. The app's name,
 * version and package come from `app.json`, so they follow the real configuration, while the
 * device's details are constants.
 */
import type * as Application from 'expo-application';
import type * as Device from 'expo-device';
import type { getIpAddressAsync } from 'expo-network';
import { expo } from '../../app.json';
import { isGranted } from './permissions';

export const ExpoApplication: Partial<typeof Application> = {
  applicationId: expo.android.package,
  applicationName: expo.name,
  nativeApplicationVersion: expo.version,
  nativeBuildVersion: '7',
};

export const ExpoDevice: Partial<typeof Device> = {
  isDevice: true,
  brand: 'google',
  manufacturer: 'Google',
  modelName: 'Pixel 8',
  supportedCpuArchitectures: ['arm64-v8a', 'armeabi-v7a'],
  isRootedExperimentalAsync: async () => false,
  // Asks for the permission on each call, so the answer can change during a test.
  isSideLoadingEnabledAsync: async () => isGranted('installing'),
};

export const ExpoNetwork: { getIpAddressAsync: typeof getIpAddressAsync } = {
  getIpAddressAsync: async () => '192.168.1.20',
};

/** Version of Android. Tests can change it before they start the app. */
export const android = { Version: 34, Release: '14' };

export const PlatformConstants = {
  // Copies `android` on each call, so a changed version shows up in later calls, but not in
  // constants already returned.
  getConstants: () => ({ ...android, reactNativeVersion: { major: 0, minor: 85, patch: 3 } }),
};

export const AppState = {
  getConstants: () => ({ initialAppState: 'active' }),
  getCurrentAppState() {},
};

export const DeviceEventManager = { invokeDefaultBackPressHandler: jest.fn() };
