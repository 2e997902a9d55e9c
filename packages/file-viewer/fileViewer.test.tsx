/*
 * Tests opening files and browsing directories through the package's public exports, and two
 * helpers directly. Downloading and opening documents are mocked, while the other file functions
 * are the actual ones, so tests create their files with `writeTextFile`. Nothing here deletes
 * those files afterwards; only the recorded mock calls are cleared between tests.
 */
import { Alert } from '@pelloq/platform/alert';
import { openDocument } from '@pelloq/platform/documents';
import { downloadFile, exists, getFileEntry, writeTextFile } from '@pelloq/platform/files';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { DirectoryViewer, open } from '.';
import { getFileNameFromUrl } from './download';
import { formatFileSize } from './formatFileSize';

jest.mock('@pelloq/platform/documents', () => ({
  // Without a web source, `FileViewer.open` hands the path to `openDocument`, where the tests can
  // read it from the recorded calls.
  getDocumentWebSource: async () => undefined,
  openDocument: jest.fn(async () => {}),
}));
jest.mock('@pelloq/platform/files', () => {
  const files = jest.requireActual('@pelloq/platform/files');
  // Writes the URL as the content of the target file, because `open` checks that the local copy
  // exists after a download.
  return { ...files, downloadFile: jest.fn((url: string, path: string) => files.writeTextFile(path, url)) };
});

/**
 * Looks up the file entry for the latest `openDocument` call, so `open` has to be awaited first.
 */
const getOpenedPath = async () => (await getFileEntry(jest.mocked(openDocument).mock.lastCall?.[0] ?? '')).path;

// Clears the calls but keeps the implementations given to `jest.fn` above.
beforeEach(() => jest.clearAllMocks());

test('downloads a remote document only once, unless `useCache` is false', async () => {
  const path = 'https://example.com/a/report.pdf';
  await open({ path });
  const first = await getOpenedPath();
  await open({ path });
  expect(await getOpenedPath()).toBe(first);
  expect(downloadFile).toHaveBeenCalledTimes(1);
  await open({ path, useCache: false });
  // The count is cumulative: one download for the first two calls of `open`, and one more for this
  // call.
  expect(downloadFile).toHaveBeenCalledTimes(2);

  // Same filename, but a different document.
  await open({ path: 'https://example.com/b/report.pdf' });
  expect(await getOpenedPath()).not.toBe(first);
  // The local copy has to keep the extension of the remote file.
  expect(first).toMatch(/\.pdf$/);
});

test('rejects if a file is missing', async () => {
  // Fails the next download only. `download` wraps the error, so the message checked below is its
  // own and not "404".
  jest.mocked(downloadFile).mockRejectedValueOnce(new Error('404'));
  await expect(open({ path: 'https://example.com/gone.pdf' })).rejects.toThrow('文件下载失败');
  // A local path skips the download and fails at the check for existence.
  await expect(open({ path: '/cache/gone.pdf' })).rejects.toThrow('文件不存在');
  await expect(open({ path: '' })).rejects.toThrow('缺少有效参数path');
  expect(openDocument).not.toHaveBeenCalled();
});

test('lists directories first, opens them when pressed and goes back again', async () => {
  // 1536 one-byte characters are 1536 / 1024 = 1.50KB. The rows are compared as a complete list
  // below, so `/files` must not contain anything else at this point.
  await writeTextFile('/files/a.txt', 'x'.repeat(1536));
  await writeTextFile('/files/c/1.txt', '');
  await writeTextFile('/files/c/2.txt', '');
  await writeTextFile('/files/b/1.txt', '');
  const onRequestClose = jest.fn();
  render(<DirectoryViewer entryUri="/files" onRequestClose={onRequestClose} />);

  // Rows show "-" until a directory has been read, so wait for a count before comparing texts.
  await screen.findByText('共 2 个文件');
  // The first button is the header's back button, which comes before the list.
  const rows = screen.getAllByRole('button').slice(1);
  // `textContent` joins name, count and size without spaces: "a.txt", "-" and "1.50KB". Directory
  // `c` was written before `b`, so this order comes from sorting.
  expect(rows.map(row => row.textContent)).toEqual(['b共 1 个文件', 'c共 2 个文件', 'a.txt-1.50KB']);

  fireEvent.click(screen.getByText('c'));
  await screen.findByText('2.txt');
  const goBack = () => fireEvent.click(screen.getByLabelText('返回'));
  // In `/files/c`, `pop` returns true and `onRequestClose` is skipped. The second press happens in
  // the first directory, where `pop` returns false.
  goBack();
  await screen.findByText('a.txt');
  expect(onRequestClose).not.toHaveBeenCalled();
  goBack();
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});

/**
 * `SafeAreaProvider` renders its children only once it knows the insets, and nothing measures them
 * in this environment.
 */
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

test('opens a picture without a loading spinner on top', async () => {
  await writeTextFile('/photos/site.jpg', '');
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <DirectoryViewer entryUri="/photos" />
      <OverlayHost />
    </SafeAreaProvider>,
  );
  fireEvent.click(await screen.findByText('site.jpg'));
  await screen.findByRole('dialog', { name: '预览' });
  // `open` stays pending while the picture is displayed, so a spinner that waited for it would
  // still be here now.
  expect(screen.queryByRole('status', { name: '加载中' })).toBeNull();
});

test('shows the alert about an archive only once', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  await writeTextFile('/files/drawings.zip', 'archive');
  // The first round leaves a marker file for the archive's content, and the second one has to find
  // it and stay silent.
  for (const _ of [1, 2]) {
    const { unmount } = render(<DirectoryViewer entryUri="/files/drawings.zip" />);
    await screen.findByText('暂无文件');
    await act(async () => unmount());
  }
  expect(alert.mock.calls).toEqual([['提示', '暂不支持解压']]);
  expect(await exists('/files/drawings.zip')).toBe(true);
});

// "1.2" has no letter in its extension and "aspx" is excluded, so neither counts as a filename. A
// slash after the "?" must not shift where the search starts.
test.each([
  ['report.pdf', 'report.pdf'],
  ['report.pdf?v=1.2', 'report.pdf'],
  ['download?file=report.v2.xlsx&size=2', 'report.v2.xlsx'],
  ['download?id=12&version=1.2', undefined],
  ['download.aspx?id=12', undefined],
  ['report.pdf?Signature=ab/cd=', 'report.pdf'],
  ['download?file=/offers/report.pdf', 'report.pdf'],
])('%s contains the filename %s', (address, name) =>
  expect(getFileNameFromUrl(`https://example.com/${address}`)).toBe(name),
);

test('finds the filename of a very long URL without blocking the app', () => {
  const start = performance.now();
  // The final "-" makes the pattern fail only after it has read all 100,000 letters, which is the
  // worst case for backtracking.
  expect(getFileNameFromUrl(`https://example.com/a.${'b'.repeat(100_000)}-`)).toBeUndefined();
  expect(performance.now() - start).toBeLessThan(500);
});

// The unit changes at 1024, and bytes are shown without decimals. GB is the largest unit: 5 * 1024
// ** 4 bytes are 5 * 1024 = 5120 GB.
test.each([
  [1023, '1023B'],
  [1536, '1.50KB'],
  [1048576, '1.00MB'],
  [5 * 1024 ** 4, '5120.00GB'],
])('formats %d bytes as %s', (bytes, text) => expect(formatFileSize(bytes)).toBe(text));
