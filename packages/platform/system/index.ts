import { system } from './system';
import type { System } from './types';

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

const alert: System['alert'] = (title, message, buttons = [{ text: '确定' }], options) =>
  system.alert(title, message, buttons, options);

export const Alert = { alert };
