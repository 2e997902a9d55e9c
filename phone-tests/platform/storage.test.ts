import { lock, restoreFromBackup, secretsRead } from '../stand-ins/storage';

function startApp(): typeof import('@pelloq/platform/storage') & typeof import('@pelloq/platform/system') {
  jest.resetModules();
  return { ...require('@pelloq/platform/storage'), ...require('@pelloq/platform/system') };
}

test('what is kept outlives a restart, also while the phone is locked; a phone restored without its keys begins anew', () => {
  const first = startApp();
  first.KeyValueStorage.setItem('sign-in', 'token');
  const id = first.deviceId();
  expect(first.deviceId()).toBe(id);
  expect(secretsRead).toEqual(['storage-key', 'device-id']);

  // A message may wake the app meanwhile.
  lock(true);
  const second = startApp();
  expect(second.KeyValueStorage.getItem('sign-in')).toBe('token');
  expect(second.KeyValueStorage.getAllKeys()).toEqual(['sign-in']);
  expect(second.deviceId()).toBe(id);
  lock(false);
  second.KeyValueStorage.removeItem('sign-in');
  expect(startApp().KeyValueStorage.getItem('sign-in')).toBeUndefined();

  restoreFromBackup();
  startApp().KeyValueStorage.setItem('sign-in', 'new token');
  expect(startApp().KeyValueStorage.getItem('sign-in')).toBe('new token');
});
