import { onPhoneEvent, phoneSettings, recordCall, takeStart } from '../browser-phone';
import type { Push } from './types';

const record = (operation: string, ...args: unknown[]) => recordCall('push', operation, ...args);

export const push: Push = {
  enableDebug: enabled => record('enableDebug', enabled),
  configOtherPush: config => record('configOtherPush', config),
  registerPush: async access => record('registerPush', access),
  upsertAccounts: async accounts => record('upsertAccounts', accounts),
  clearAccounts: () => record('clearAccounts'),
  setBadgeNum: count => record('setBadgeNum', count),
  resetBadgeNum: () => record('resetBadgeNum'),
  areNotificationsEnabled: async () => phoneSettings.notificationsEnabled,
  openNotificationSetting: async () => record('openNotificationSetting'),

  onNotificationClick(listener) {
    const stop = onPhoneEvent('notification', listener);
    let listening = true;
    queueMicrotask(() => {
      const notification = listening && takeStart('notification');
      if (notification) listener(notification);
    });
    return () => {
      listening = false;
      stop();
    };
  },
};
