/*
 * Forwards push calls to a native module found by name. Some calls pass their result or failure on
 * to the caller, while the silent ones drop both, so a build without the module still runs them
 * quietly.
 */
import { Linking, NativeEventEmitter, type NativeModule } from 'react-native';
import { callNativeModule, callNativeModuleSilently, findNativeModule } from '../nativeModule';
import type { PushApi, TappedNotification } from './types';

const name = 'Signalo';

export const push: PushApi = {
  enableDebug: enabled => callNativeModuleSilently(name, 'enableDebug', enabled),
  configOtherPush: config => callNativeModuleSilently(name, 'configOtherPush', config),
  registerPush: access => callNativeModule(name, 'registerPush', access),
  upsertAccounts: accounts => callNativeModule(name, 'upsertAccounts', accounts),
  clearAccounts: () => callNativeModuleSilently(name, 'clearAccounts'),
  setBadgeNum: count => callNativeModuleSilently(name, 'setBadgeNum', count),
  resetBadgeNum: () => callNativeModuleSilently(name, 'resetBadgeNum'),
  areNotificationsEnabled: () => callNativeModule(name, 'areNotificationsEnabled'),
  // Opens the app's general settings if the module can't open the notification page.
  openNotificationSetting: () =>
    callNativeModule<void>(name, 'openNotificationSetting').catch(() => Linking.openSettings()),

  onNotificationClick(listener) {
    const module = findNativeModule(name);
    if (!module) return () => {};
    const emitter = new NativeEventEmitter(module as unknown as NativeModule);
    // Subscribes before asking for the initial notification, so that a tap in the meantime isn't
    // missed.
    const subscription = emitter.addListener('notificationClick', listener);
    // The initial notification arrives later, possibly after unsubscribing; this flag then keeps
    // it from the listener.
    let listening = true;
    callNativeModule<TappedNotification | undefined>(name, 'takeInitialNotification').then(
      notification => notification && listening && listener(notification),
      () => {},
    );
    return () => {
      listening = false;
      subscription.remove();
    };
  },
};
