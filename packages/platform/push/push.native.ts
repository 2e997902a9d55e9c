import { Linking, NativeEventEmitter, type NativeModule } from 'react-native';
import { callVendorModule, callVendorModuleSilently, findVendorModule } from '../vendorModule';
import type { PushApi, TappedNotification } from './types';

const name = 'Signalo';

export const push: PushApi = {
  enableDebug: enabled => callVendorModuleSilently(name, 'enableDebug', enabled),
  configOtherPush: config => callVendorModuleSilently(name, 'configOtherPush', config),
  registerPush: access => callVendorModule(name, 'registerPush', access),
  upsertAccounts: accounts => callVendorModule(name, 'upsertAccounts', accounts),
  clearAccounts: () => callVendorModuleSilently(name, 'clearAccounts'),
  setBadgeNum: count => callVendorModuleSilently(name, 'setBadgeNum', count),
  resetBadgeNum: () => callVendorModuleSilently(name, 'resetBadgeNum'),
  areNotificationsEnabled: () => callVendorModule(name, 'areNotificationsEnabled'),
  openNotificationSetting: () =>
    callVendorModule<void>(name, 'openNotificationSetting').catch(() => Linking.openSettings()),

  onNotificationClick(listener) {
    const module = findVendorModule(name);
    if (!module) return () => {};
    const emitter = new NativeEventEmitter(module as unknown as NativeModule);
    const subscription = emitter.addListener('notificationClick', listener);
    let listening = true;
    callVendorModule<TappedNotification | undefined>(name, 'takeInitialNotification').then(
      notification => notification && listening && listener(notification),
      () => {},
    );
    return () => {
      listening = false;
      subscription.remove();
    };
  },
};
