import { Linking, NativeEventEmitter, type NativeModule } from 'react-native';
import { askVendor, findVendorModule, tellVendor } from '../vendorModule';
import type { Push, TappedNotification } from './types';

const name = 'Signalo';

export const push: Push = {
  enableDebug: enabled => tellVendor(name, 'enableDebug', enabled),
  configOtherPush: config => tellVendor(name, 'configOtherPush', config),
  registerPush: access => askVendor(name, 'registerPush', access),
  upsertAccounts: accounts => askVendor(name, 'upsertAccounts', accounts),
  clearAccounts: () => tellVendor(name, 'clearAccounts'),
  setBadgeNum: count => tellVendor(name, 'setBadgeNum', count),
  resetBadgeNum: () => tellVendor(name, 'resetBadgeNum'),
  areNotificationsEnabled: () => askVendor(name, 'areNotificationsEnabled'),
  openNotificationSetting: () => askVendor<void>(name, 'openNotificationSetting').catch(() => Linking.openSettings()),

  onNotificationClick(listener) {
    const module = findVendorModule(name);
    if (!module) return () => {};
    const emitter = new NativeEventEmitter(module as unknown as NativeModule);
    const subscription = emitter.addListener('notificationClick', listener);
    let listening = true;
    askVendor<TappedNotification | undefined>(name, 'takeInitialNotification').then(
      notification => notification && listening && listener(notification),
      () => {},
    );
    return () => {
      listening = false;
      subscription.remove();
    };
  },
};
