import * as device from '@pelloq/platform/device';
import * as system from '@pelloq/platform/system';
import { DeviceEventEmitter, Platform } from 'react-native';
import { DeviceEventManager } from '../mocks/device';

afterEach(() => {
  jest.clearAllMocks();
  jest.restoreAllMocks();
});

test('calls back handlers from the newest to the oldest, and leaves the app when none handles the back key', () => {
  const asked: string[] = [];
  const listener = (name: string, handles: boolean) => () => {
    asked.push(name);
    return handles;
  };
  const remove = system.addBackHandler(listener('screen', true));
  system.addBackHandler(listener('hint', false));
  DeviceEventEmitter.emit('hardwareBackPress');
  expect(asked).toEqual(['hint', 'screen']);
  expect(DeviceEventManager.invokeDefaultBackPressHandler).not.toHaveBeenCalled();
  remove();
  DeviceEventEmitter.emit('hardwareBackPress');
  expect(DeviceEventManager.invokeDefaultBackPressHandler).toHaveBeenCalledTimes(1);
});

test('exits the app on Android, and returns false on iOS, where apps can’t exit', () => {
  expect(system.exitApp()).toBe(true);
  expect(DeviceEventManager.invokeDefaultBackPressHandler).toHaveBeenCalledTimes(1);
  jest.replaceProperty(Platform, 'OS', 'ios');
  expect(system.exitApp()).toBe(false);
});

test('notifies listeners when the app goes to the background and returns', () => {
  const heard = jest.fn();
  const stop = system.onAppLifecycleChange(heard);
  for (const state of ['inactive', 'unknown', 'active']) {
    DeviceEventEmitter.emit('appStateDidChange', { app_state: state });
    expect(system.getAppLifecycleState()).toBe(heard.mock.lastCall?.[0]);
  }
  stop();
  DeviceEventEmitter.emit('appStateDidChange', { app_state: 'background' });
  expect(heard.mock.calls).toEqual([['inactive'], ['background'], ['active']]);
});

test('returns data about the phone and the app', async () => {
  expect([system.getOS(), system.getOsVersion(), system.getAppVersion()]).toEqual(['android', '14', '1.1.2']);
  expect(device.getDeviceProfile()).toMatchObject({ appId: 'com.pelloq.vantrelo', brand: 'google', model: 'Pixel 8' });
  expect(device.supports64Bit()).toBe(true);
  expect(await device.isSimulator()).toBe(false);
  expect(await device.isJailBroken()).toBe(false);
  expect(await device.getIpAddress()).toBe('192.168.1.20');
});
