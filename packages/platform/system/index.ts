import { system } from './system';

export type * from './types';

export const {
  getOS,
  getOsVersion,
  getAppVersion,
  getBuildNumber,
  getDeviceId,
  getRandomBytes,
  exitApp,
  getAppState,
  onAppStateChange,
  addBackHandler,
  getPageOrigin,
  getWindowSize,
  useNativeDriver,
} = system;
