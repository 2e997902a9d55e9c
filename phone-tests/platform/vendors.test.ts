import { callSensorsModule, umeng } from '@pelloq/platform/analytics';
import { ping, resolveDomain } from '@pelloq/platform/device';
import { type FaceCheckParams, verifyFace } from '@pelloq/platform/face';
import { push } from '@pelloq/platform/push';
import { weChat } from '@pelloq/platform/wechat';
import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';
import { openedExternally } from '../mocks/links';

const { onNotificationClick, ...pushOperations } = push;
const modules = { WeChat: weChat, Umeng: umeng, Signalo: pushOperations };
const face: FaceCheckParams = {
  userid: 'user',
  nonce: 'nonce',
  sign: 'sign',
  appid: 'app',
  orderNo: 'order',
  apiVersion: '1.0.0',
  faceId: 'face',
  sdkConfig: { language: 'zh' },
};

const operate = jest.fn();

/** Installs a mock of a vendor's native module. These modules have no npm package, so only their names are known. */
function install(name: string) {
  const operation =
    (_: object, member: string) =>
    (...args: unknown[]) =>
      operate(name, member, ...args);
  Object.defineProperty(NativeModules, name, { configurable: true, value: new Proxy({}, { get: operation }) });
}

afterEach(() => {
  operate.mockReset();
  for (const name of [...Object.keys(modules), 'TencentFace', 'Device', 'Sensors']) delete NativeModules[name];
});

test('works without the vendors’ modules and reports what is missing', async () => {
  await expect(verifyFace(face)).rejects.toThrow('当前版本不支持人脸认证');
  await expect(weChat.isInstalled()).rejects.toThrow('WeChat.isInstalled is not available in this build');
  expect(await umeng.channel()).toBe('');
  expect(callSensorsModule('track')).toBeUndefined();
  push.clearAccounts();
  onNotificationClick(() => {})();
  await push.openNotificationSetting();
  expect(openedExternally).toEqual(['settings']);
});

test.each(Object.entries(modules))('calls the native method of each operation of %s', async (name, operations) => {
  install(name);
  for (const [operation, call] of Object.entries<(...args: never[]) => unknown>(operations)) {
    await call({ for: operation } as never);
    expect(operate.mock.lastCall?.slice(0, 2)).toEqual([name, operation]);
    if (call.length > 0) expect(operate.mock.lastCall?.[2]).toEqual({ for: operation });
  }
});

test('calls the Device and Sensors modules', async () => {
  install('Device');
  install('Sensors');
  await ping('pages.example');
  await resolveDomain('pages.example');
  callSensorsModule('track', 'opened', {});
  expect(operate.mock.calls).toEqual([
    ['Device', 'ping', 'pages.example'],
    ['Device', 'domainResolutionIP', 'pages.example'],
    ['Sensors', 'track', 'opened', {}],
  ]);
});

test.each([
  ['android', [face]],
  ['ios', ['user', 'nonce', 'sign', 'app', 'order', '1.0.0', 'face', { language: 'zh' }]],
] as const)('on %s verifies a face and reports a cancelled verification', async (system, args) => {
  jest.replaceProperty(Platform, 'OS', system);
  install('TencentFace');
  await verifyFace(face);
  expect(operate).toHaveBeenCalledWith('TencentFace', 'init', ...args);
  operate.mockRejectedValue({ code: '41000', message: '用户取消' });
  await expect(verifyFace(face)).rejects.toMatchObject({ code: '41000' });
});

test('reports the notification that started the app and those tapped later', async () => {
  install('Signalo');
  operate.mockImplementation(async (_, operation) =>
    operation === 'takeInitialNotification' ? { command: 'first' } : undefined,
  );
  const heard = jest.fn();
  onNotificationClick(heard)();
  const stop = onNotificationClick(heard);
  await new Promise(process.nextTick);
  DeviceEventEmitter.emit('notificationClick', { command: 'second' });
  stop();
  DeviceEventEmitter.emit('notificationClick', { command: 'third' });
  expect(heard.mock.calls).toEqual([[{ command: 'first' }], [{ command: 'second' }]]);
});
