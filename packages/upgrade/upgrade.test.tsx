import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import * as files from '@pelloq/platform/files';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { Text } from 'react-native';
import { UpgradeSetup } from '.';
import { packagePath } from './useDownloadApk';

const keys = { token: 't', secretKey: 's' };
const offer = { appIsNeedUpdate: true, version: '2.0', releaseNote: null, packageUrl: 'http://files.example/app.apk' };

const get = jest.spyOn(axios, 'get');
beforeEach(() => get.mockReset().mockResolvedValue({ data: { success: true, data: offer } }));

async function draw(request: object, production = false) {
  render(
    <ApplicationContext value={{ production } as ApplicationValue}>
      <UpgradeSetup request={{ lazy: false, url: '/check', version: '1.0', ...request }}>
        {({ error, refetch }) => <Text onPress={() => refetch()}>{error?.message ?? '检查更新'}</Text>}
      </UpgradeSetup>
    </ApplicationContext>,
  );
  // The answer, and the prompt's code.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
}

test('nothing is asked without the keys of the service', async () => {
  await draw({});
  await draw({ ...keys, secretKey: '' });
  expect(get).not.toHaveBeenCalled();
});

test('a refused check offers nothing and tells why', async () => {
  get.mockResolvedValue({ data: { success: false, message: '签名错误', data: offer } });
  await draw(keys);
  screen.getByText('签名错误');
  expect(screen.queryByText('发现新版本')).toBeNull();
});

test.each([
  { production: true, choices: ['下次提醒'] },
  { production: false, choices: ['立即更新'] },
])('a forced version from an open connection, in production: $production', async ({ production, choices }) => {
  get.mockResolvedValue({ data: { success: true, data: { ...offer, force: true } } });
  await draw(keys, production);
  screen.getByText('发现新版本');
  expect(screen.queryAllByText(/下次提醒|立即更新/).map(({ textContent }) => textContent)).toEqual(choices);
});

test('a download of unknown size shows what has arrived, and no percentage', async () => {
  let report: files.DownloadOptions['onProgress'];
  jest.spyOn(files, 'downloadFile').mockImplementation((_url, _path, options) => {
    report = options?.onProgress;
    return new Promise(() => {});
  });
  await draw(keys);
  await act(async () => void fireEvent.click(screen.getByText('立即更新')));
  act(() => report?.({ received: 1_572_864, total: undefined }));
  screen.getByText('下载进度：1.50Mb');
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a newer version is fetched itself, though an older one was downloaded before', async () => {
  const fetched = jest.spyOn(files, 'downloadFile').mockReset();
  fetched.mockImplementation((_url, path) => files.writeText(path, 'apk'));
  await draw(keys);
  await act(async () => void fireEvent.click(screen.getByText('立即更新')));
  await waitFor(() => expect(screen.queryByText('发现新版本')).toBeNull());

  get.mockResolvedValue({ data: { success: true, data: { ...offer, version: '2.1' } } });
  fireEvent.click(screen.getByText('检查更新'));
  await screen.findByText('发现新版本');
  fireEvent.click(screen.getByText('立即更新'));
  await waitFor(() =>
    expect(fetched.mock.calls.map(([, path]) => path)).toEqual([packagePath('2.0'), packagePath('2.1')]),
  );
});

test('a version from the server names no other folder', () => {
  expect(packagePath('../../files/a b/1.2.0')).toMatch(/^file:\/\/\/cache\/apk\/[\w.-]+1\.2\.0\.apk$/);
});
