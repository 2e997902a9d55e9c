/*
 * Implements the push API for a browser: operations are handed to `recordNativeCall` under the
 * module name 'push', while the notification permission comes from the simulated phone's settings.
 * Taps arrive as simulated phone events.
 */
import { onSimulatedPhoneEvent, recordNativeCall, simulatedPhoneSettings, takeStartReason } from '../browser-phone';
import type { PushApi } from './types';

const record = (operation: string, ...args: unknown[]) => recordNativeCall('push', operation, ...args);

export const push: PushApi = {
  enableDebug: enabled => record('enableDebug', enabled),
  configOtherPush: config => record('configOtherPush', config),
  registerPush: async access => record('registerPush', access),
  upsertAccounts: async accounts => record('upsertAccounts', accounts),
  clearAccounts: () => record('clearAccounts'),
  setBadgeNum: count => record('setBadgeNum', count),
  resetBadgeNum: () => record('resetBadgeNum'),
  areNotificationsEnabled: async () => simulatedPhoneSettings.notificationsEnabled,
  openNotificationSetting: async () => record('openNotificationSetting'),

  onNotificationClick(listener) {
    const stop = onSimulatedPhoneEvent('notification', listener);
    let listening = true;
    // Waits for a microtask, so that the caller already holds the unsubscribe function when the
    // listener runs. After an unsubscription before that, the start reason isn't taken.
    queueMicrotask(() => {
      const notification = listening && takeStartReason('notification');
      if (notification) listener(notification);
    });
    return () => {
      listening = false;
      stop();
    };
  },
};
