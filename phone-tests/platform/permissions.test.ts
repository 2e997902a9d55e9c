import type { Permission, PermissionStatus } from '@pelloq/platform/permissions';
import { android } from '../mocks/device';
import { type PermissionAnswer, setPermissionAnswer } from '../mocks/permissions';

const versions = { 'Android 10': 29, 'Android 11': 30, 'Android 13': 33, 'Android 14': 34, iOS: undefined };
type System = keyof typeof versions;

function startApp(system: System): typeof import('@pelloq/platform/permissions') {
  jest.resetModules();
  android.Version = versions[system] ?? 0;
  if (system === 'iOS') require('react-native').Platform.OS = 'ios';
  return require('@pelloq/platform/permissions');
}

/** Each system's name for a permission, and whether the user can deny it permanently. */
const permissionCases: [System, Permission, string, final: boolean][] = [
  ['Android 14', 'camera', 'camera', true],
  ['Android 14', 'microphone', 'microphone', true],
  ['Android 14', 'album', 'album', true],
  ['Android 13', 'notifications', 'android.permission.POST_NOTIFICATIONS', true],
  ['Android 14', 'installPackages', 'installing', false],
  ['Android 10', 'storage', 'android.permission.WRITE_EXTERNAL_STORAGE', true],
  ['iOS', 'camera', 'camera', true],
  ['iOS', 'album', 'album', true],
];

test.each(permissionCases)(
  'on %s the permission "%s" follows the user’s answer',
  async (system, permission, right, final) => {
    const { checkPermission, requestPermission } = startApp(system);
    const expected: Record<PermissionAnswer, PermissionStatus> = {
      blocked: final ? 'blocked' : 'denied',
      denied: 'denied',
      granted: 'granted',
    };
    for (const [answer, status] of Object.entries(expected) as [PermissionAnswer, PermissionStatus][]) {
      setPermissionAnswer(right, answer);
      expect(await checkPermission(permission)).toBe('denied');
      expect(await requestPermission(permission)).toBe(status);
      expect((await checkPermission(permission)) === 'granted').toBe(status === 'granted');
    }
  },
);

test('reads the notification permission from the settings before Android 13', async () => {
  const { requestPermission } = startApp('Android 11');
  const { NativeModules }: typeof import('react-native') = require('react-native');
  for (const isEnabled of [true, false]) {
    NativeModules.Signalo = { areNotificationsEnabled: async () => isEnabled };
    expect(await requestPermission('notifications')).toBe(isEnabled ? 'granted' : 'denied');
  }
});

test('needs no storage permission from Android 11 on', async () => {
  const { requestPermission } = startApp('Android 11');
  setPermissionAnswer('android.permission.WRITE_EXTERNAL_STORAGE', 'blocked');
  expect(await requestPermission('storage')).toBe('granted');
});
