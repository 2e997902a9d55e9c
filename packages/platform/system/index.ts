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
  getAppLifecycleState,
  onAppLifecycleChange,
  addBackHandler,
  getPageOrigin,
  getWindowSize,
  useNativeDriver,
} = system;
