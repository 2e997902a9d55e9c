import { recordCall } from '../browser-phone';
import type { AllSettingsPages } from './types';

const record = (page: string) => async () => recordCall('settings', page);

export const settingsPages: AllSettingsPages = {
  android: { default: record('default'), appNotificationSettings: record('appNotificationSettings') },
  ios: {
    default: record('default'),
    wifiSettings: record('wifiSettings'),
    generalSettings: record('generalSettings'),
  },
};
