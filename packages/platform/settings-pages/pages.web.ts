/*
 * Offers settings pages in a browser, where opening one only records its name as a native call to
 * 'settings'.
 */
import { recordNativeCall } from '../browser-phone';
import type { SystemSettingsPagesByOs } from './types';

const record = (page: string) => async () => recordNativeCall('settings', page);

/**
 * Looking up an unlisted page gives undefined.
 */
export const systemSettingsPages: SystemSettingsPagesByOs = {
  android: { default: record('default'), appNotificationSettings: record('appNotificationSettings') },
  ios: {
    default: record('default'),
    wifiSettings: record('wifiSettings'),
    generalSettings: record('generalSettings'),
  },
};
