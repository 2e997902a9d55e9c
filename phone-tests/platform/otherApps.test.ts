import { copyText } from '@pelloq/platform/clipboard';
import { openDocument, pickDocument } from '@pelloq/platform/documents';
import { cacheDirectory, readTextFile, writeTextFile } from '@pelloq/platform/files';
import { installPackage } from '@pelloq/platform/installer';
import { openAppSettings } from '@pelloq/platform/permissions';
import { systemSettingsPages } from '@pelloq/platform/settings-pages';
import { getStringAsync } from 'expo-clipboard';
import { Platform } from 'react-native';
import { openedExternally } from '../mocks/links';

const cache = cacheDirectory();
const view = 'android.intent.action.VIEW';
const readable = 1;

beforeAll(async () => {
  for (const name of ['报价.pdf', '清单.csv', 'update.apk', 'drawing.dwg'])
    await writeTextFile(`${cache}/${name}`, name);
});
beforeEach(() => openedExternally.splice(0));

test('opens documents and packages with another Android app and reports when there is none', async () => {
  for (const name of ['报价.pdf', '清单.csv']) await openDocument(`${cache}/${name}`);
  await installPackage(`${cache}/update.apk`);
  const data = expect.stringMatching(/^content:/);
  expect(openedExternally).toEqual([
    { action: view, data, type: 'application/pdf', flags: readable },
    { action: view, data, flags: readable },
    { action: view, data, type: 'application/vnd.android.package-archive', flags: readable },
  ]);
  for (const open of [openDocument, installPackage]) {
    await expect(open(`${cache}/drawing.dwg`)).rejects.toThrow('手机上没有可以打开该文件的应用');
  }
});

test('shares documents with other apps on iOS, but can’t install packages', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  await openDocument(`${cache}/报价.pdf`);
  expect(openedExternally).toEqual([`${cache}/${encodeURIComponent('报价.pdf')}`]);
  await expect(installPackage(`${cache}/update.apk`)).rejects.toThrow();
});

test.each(['android', 'ios'] as const)('on %s copies a picked document of any type to the cache', async system => {
  jest.replaceProperty(Platform, 'OS', system);
  const picked = await pickDocument(['application/pdf']);
  expect(picked?.path).toContain(cache);
  expect(picked).toMatchObject({ filename: '报价单.pdf', mime: 'application/pdf' });
  expect(await readTextFile(picked?.path ?? '')).toBe('报价单');
  expect(await pickDocument([])).toMatchObject({ filename: '报价单.pdf' });
});

test('opens the system settings of this app', async () => {
  await systemSettingsPages.android.appNotificationSettings?.();
  await systemSettingsPages.ios.default();
  await openAppSettings();
  const extra = { 'android.provider.extra.APP_PACKAGE': 'com.pelloq.vantrelo' };
  expect(openedExternally).toEqual([
    { action: 'android.settings.APP_NOTIFICATION_SETTINGS', extra },
    'settings',
    'settings',
  ]);
});

test('copies a text to the clipboard', async () => {
  await copyText('DD-2027-0001');
  expect(await getStringAsync()).toBe('DD-2027-0001');
});
