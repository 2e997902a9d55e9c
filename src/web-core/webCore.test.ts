/*
 * Runs the installer hook with a simulated download and unpacking, then checks the stored progress
 * and the files left behind. The mocks write through the same `files` module that the installer
 * reads, so `exist()` and the deletion of the archive see their results. The tests share this file
 * system and the key-value storage, which is why both are reset before each test.
 */
import * as files from '@pelloq/platform/files';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { act, renderHook } from '@testing-library/react';
import { useWebCoreInstaller, type WebCoreSource } from '.';

/**
 * The digest is in upper case while the mocked `digestFile` returns lower case, so installing only
 * succeeds because the installer lowercases it.
 */
const source = {
  url: 'https://files.example/core.zip',
  digest: '0EB3E36BFB24DCD9BB1D1BECE1531216B59539A8FDE17EE80224AF0653C92AA3',
};
const marks = ['core_private/tbscoreinstall.txt', 'core_share/1', 'tmp_folder_core_to_read.conf'];

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names start with `mock`.
 */
const mockFetched = jest.fn();
const mockWrite = files.writeTextFile;
let mockUnpacked: string[];

jest.mock('@pelloq/transfer/cached-download', () => ({
  async downloadToCache({ url }: { url: string }) {
    mockFetched(url);
    await mockWrite('/cache/core.zip', 'archive');
    return '/cache/core.zip';
  },
}));
jest.mock('@pelloq/platform/archive', () => ({
  async unzip(_: string, directory: string) {
    for (const name of mockUnpacked) await mockWrite(`${directory}/${name}`, '1');
  },
}));

/** Runs the installer and returns its error, if there is one. */
function run(given?: WebCoreSource) {
  const { result } = renderHook(() => useWebCoreInstaller(given));
  return act(() => result.current.run().catch((failure: Error) => failure));
}

const stored = () => JSON.parse(KeyValueStorage.getItem('x5_tbs_storage') ?? 'null')?.state;

// The test environment can't calculate digests itself.
jest.spyOn(files, 'digestFile').mockImplementation(async path => {
  const { createHash } = jest.requireActual('node:crypto');
  return createHash('sha256')
    .update(await files.readTextFile(path))
    .digest('hex');
});

beforeEach(async () => {
  localStorage.clear();
  mockFetched.mockClear();
  mockUnpacked = marks;
  window.phone?.set({ os: 'android' });
  // A core left by an earlier test would make `exist()` true, and `run` would return before
  // downloading.
  await files.deleteFile('/app_tbs_64');
});

test('installs once and deletes the archive', async () => {
  await run(source);
  expect(stored()).toBe('done');
  expect(await files.exists('/cache/core.zip')).toBe(false);
  await run(source);
  expect(mockFetched.mock.calls).toEqual([[source.url]]);
});

test('fails if the archive lacks a required file', async () => {
  // Drops `core_private/tbscoreinstall.txt`, so the final `exist()` check fails although unpacking
  // itself succeeded.
  mockUnpacked = marks.slice(1);
  await run(source);
  expect(stored()).toBe('failed');
});

test("doesn't unpack an archive with the wrong digest", async () => {
  expect(await run({ ...source, digest: '0'.repeat(64) })).toEqual(new Error('Unknown web core archive'));
  // The digest is compared before `downLoadFinish` is reported, so the first step remains stored.
  expect(stored()).toBe('downLoadStart');
  expect(await files.exists('/app_tbs_64')).toBe(false);
});

test.each([
  ['without a source', undefined],
  ['without a digest', { ...source, digest: '' }],
  ['over an unencrypted connection', { ...source, url: 'http://files.example/core.zip' }],
  ['for 64-bit devices without a separate digest', { ...source, url64: 'https://files.example/core64.zip' }],
])('downloads nothing %s', async (_, given) => {
  await run(given);
  expect(mockFetched).not.toHaveBeenCalled();
  // The installer returns before its first `onStep` call, so no progress is written.
  expect(stored()).toBeUndefined();
});

test('downloads nothing on iOS', async () => {
  window.phone?.set({ os: 'ios' });
  await run(source);
  expect(mockFetched).not.toHaveBeenCalled();
});
