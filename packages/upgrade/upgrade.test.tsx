/*
 * Tests the path from the update check to the download through the rendered `UpgradeSetup`, with
 * `axios.get` and, where needed, `downloadFile` replaced by mocks. `renderUpgrade` supplies the
 * app context and a text that shows the error of the check and repeats it when pressed. The path
 * of the package is also tested directly.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import * as files from '@pelloq/platform/files';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { Text } from 'react-native';
import { UpgradeSetup } from '.';
import { getApkPath } from './useDownloadApk';

const keys = { token: 't', secretKey: 's' };
/**
 * The package URL uses HTTP, so the update button appears only outside production, which is the
 * default of `renderUpgrade`.
 */
const update = { appIsNeedUpdate: true, version: '2.0', releaseNote: null, packageUrl: 'http://files.example/app.apk' };

const get = jest.spyOn(axios, 'get');
// The reset also clears recorded calls, so that the first test can expect none.
beforeEach(() => get.mockReset().mockResolvedValue({ data: { success: true, data: update } }));

/**
 * Fields of `request` override the defaults, so a test passes only what matters to it.
 */
async function renderUpgrade(request: object, production = false) {
  render(
    <ApplicationContext value={{ production } as ApplicationValue}>
      <UpgradeSetup request={{ lazy: false, url: '/check', version: '1.0', ...request }}>
        {({ error, refetch }) => <Text onPress={() => refetch()}>{error?.message ?? '检查更新'}</Text>}
      </UpgradeSetup>
    </ApplicationContext>,
  );
  // Waits for the response and for the code of the dialog, which is loaded on demand.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
}

test('sends no request without the service’s keys', async () => {
  await renderUpgrade({});
  await renderUpgrade({ ...keys, secretKey: '' });
  expect(get).not.toHaveBeenCalled();
});

test('shows the error message instead of an update if the check fails', async () => {
  // The failed response still contains an update, which shows that the success flag decides and
  // not the presence of data.
  get.mockResolvedValue({ data: { success: false, message: '签名错误', data: update } });
  await renderUpgrade(keys);
  screen.getByText('签名错误');
  expect(screen.queryByText('发现新版本')).toBeNull();
});

// In production the HTTP package is refused, so even a required update can be postponed but not
// started. Outside production it can only be started.
test.each([
  { production: true, choices: ['下次提醒'] },
  { production: false, choices: ['立即更新'] },
])('offers a required update over HTTP, in production: $production', async ({ production, choices }) => {
  get.mockResolvedValue({ data: { success: true, data: { ...update, force: true } } });
  await renderUpgrade(keys, production);
  screen.getByText('发现新版本');
  expect(screen.queryAllByText(/下次提醒|立即更新/).map(({ textContent }) => textContent)).toEqual(choices);
});

test('shows the downloaded megabytes without a percentage if the size is unknown', async () => {
  let report: files.DownloadOptions['onProgress'];
  jest.spyOn(files, 'downloadFile').mockImplementation((_url, _path, options) => {
    report = options?.onProgress;
    // The promise never settles, so the dialog stays in its downloading state while the test
    // reports progress.
    return new Promise(() => {});
  });
  await renderUpgrade(keys);
  // The asynchronous `act` lets the steps before `downloadFile` finish, so that `report` is set
  // when it is used below.
  await act(async () => void fireEvent.click(screen.getByText('立即更新')));
  // 1572864 / 1048576 is 1.5. Without a total there is no percentage and therefore no progress
  // bar.
  act(() => report?.({ received: 1_572_864, total: undefined }));
  screen.getByText('下载进度：1.50Mb');
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('downloads a newer version even if an older one was downloaded before', async () => {
  const fetched = jest.spyOn(files, 'downloadFile').mockReset();
  // Writes a real file to the path, so the first package exists when the second update starts.
  fetched.mockImplementation((_url, path) => files.writeTextFile(path, 'apk'));
  await renderUpgrade(keys);
  await act(async () => void fireEvent.click(screen.getByText('立即更新')));
  // The update is optional, so the dialog closes once the installation step has ended.
  await waitFor(() => expect(screen.queryByText('发现新版本')).toBeNull());

  get.mockResolvedValue({ data: { success: true, data: { ...update, version: '2.1' } } });
  fireEvent.click(screen.getByText('检查更新'));
  await screen.findByText('发现新版本');
  fireEvent.click(screen.getByText('立即更新'));
  await waitFor(() =>
    expect(fetched.mock.calls.map(([, path]) => path)).toEqual([getApkPath('2.0'), getApkPath('2.1')]),
  );
});

test('removes path separators from the version sent by the server', () => {
  // Slashes and the space are dropped but dots stay, so the version becomes "....filesab1.2.0", a
  // plain part of one file name.
  expect(getApkPath('../../files/a b/1.2.0')).toMatch(/^file:\/\/\/cache\/apk\/[\w.-]+1\.2\.0\.apk$/);
});
