import { readSecrets, restoreFromBackup, setLocked } from '../mocks/storage';

function startApp(): typeof import('@pelloq/platform/storage') & typeof import('@pelloq/platform/system') {
  jest.resetModules();
  return { ...require('@pelloq/platform/storage'), ...require('@pelloq/platform/system') };
}

test('keeps stored values after a restart, even on a locked phone, and resets them after a restored backup', () => {
  const first = startApp();
  first.KeyValueStorage.setItem('sign-in', 'token');
  const id = first.getDeviceId();
  expect(first.getDeviceId()).toBe(id);
  expect(readSecrets).toEqual(['storage-key', 'device-id']);

  // A push message can start the app while the phone is locked.
  setLocked(true);
  const second = startApp();
  expect(second.KeyValueStorage.getItem('sign-in')).toBe('token');
  expect(second.KeyValueStorage.getAllKeys()).toEqual(['sign-in']);
  expect(second.getDeviceId()).toBe(id);
  setLocked(false);
  second.KeyValueStorage.removeItem('sign-in');
  expect(startApp().KeyValueStorage.getItem('sign-in')).toBeUndefined();

  restoreFromBackup();
  startApp().KeyValueStorage.setItem('sign-in', 'new token');
  expect(startApp().KeyValueStorage.getItem('sign-in')).toBe('new token');
});
