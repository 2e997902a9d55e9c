/*
 * Builds the table of functions that open settings pages on a phone. Android's entries are derived
 * from the launcher's `ActivityAction` constants, while iOS has a few fixed ones.
 */
import { applicationId } from 'expo-application';
import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import type { SystemSettingsPagesByOs } from './types';

/** Intent data that makes Android open the settings of this app, not those of all apps. */
const extra = { 'android.provider.extra.APP_PACKAGE': applicationId };

/**
 * Drops the activity's result, so that the function fits `Promise<void>`. Nothing opens until the
 * returned function is called.
 */
const openPage = (action: string) => async () => void (await startActivityAsync(action, { extra }));

/** Converts "APP_NOTIFICATION_SETTINGS" to "appNotificationSettings". */
const camelCase = (name: string) => name.toLowerCase().replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());

/**
 * `default` follows the spread, so it wins over a derived entry of that name.
 */
export const systemSettingsPages: SystemSettingsPagesByOs = {
  android: {
    ...Object.fromEntries(Object.entries(ActivityAction).map(([name, action]) => [camelCase(name), openPage(action)])),
    default: openPage(ActivityAction.SETTINGS),
  },
  ios: {
    default: () => Linking.openSettings(),
    wifiSettings: async () => void (await Linking.openURL('App-Prefs:root=WIFI')),
    generalSettings: async () => void (await Linking.openURL('app-settings:')),
  },
};
