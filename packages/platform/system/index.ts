import { system } from './system';

export type * from './types';

export const {
  getOS,
  osVersion,
  appVersion,
  buildNumber,
  deviceId,
  randomBytes,
  exitApp,
  getAppState,
  onAppStateChange,
  addBackHandler,
  pageOrigin,
  windowSize,
  useNativeDriver,
} = system;
