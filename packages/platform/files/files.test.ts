/*
 * Checks the file functions through their public index: path spellings, directory listings, moves,
 * downloads and slow inputs. The tests share one cache directory without clearing it, so each uses
 * names of its own.
 */
import * as files from '.';

const cache = files.cacheDirectory();

test('reads a file by its encoded URL and by its plain path', async () => {
  // The space, the "%" and the Chinese characters all change when encoded, so a missed or doubled
  // conversion would lead to another path.
  const path = `${cache}/reports/招标 公告 50%.txt`;
  await files.writeTextFile(path, '内容');
  expect(await files.readTextFile(path.slice('file://'.length))).toBe('内容');
  expect(await files.readTextFile(`${cache}/reports/${encodeURIComponent('招标 公告 50%.txt')}`)).toBe('内容');
  // Base64 of the six UTF-8 bytes of the text, three for each character.
  expect(await files.readFileAsBase64(path)).toBe('5YaF5a65');
  expect(await files.digestFile(path, 'MD5')).toBe('2d711b09bd0db0ad240cc83b30dd8014');
});

test('lists only direct entries of a directory and deletes it recursively', async () => {
  await files.writeTextFile(`${cache}/viewer/a.txt`, 'a');
  await files.writeTextFile(`${cache}/viewer/sub/deep/b.txt`, 'bb');
  // "viewer2" begins with "viewer", so comparing paths without the trailing slash would wrongly
  // list or delete this file.
  await files.writeTextFile(`${cache}/viewer2/c.txt`, 'c');

  const listed = await files.listDirectory(`${cache}/viewer`);
  // "sub" was never created explicitly; writing the nested file made its directory.
  expect(listed.map(({ filename, type, size }) => [filename, type, size])).toEqual([
    ['a.txt', 'file', 1],
    ['sub', 'directory', 0],
  ]);

  await files.deleteFile(`${cache}/viewer`);
  expect(await files.exists(`${cache}/viewer/sub/deep/b.txt`)).toBe(false);
  expect(await files.exists(`${cache}/viewer2/c.txt`)).toBe(true);
  await expect(files.listDirectory(`${cache}/viewer`)).rejects.toThrow('No such directory');
});

test('replaces an existing file when moving another one onto it', async () => {
  await files.writeTextFile(`${cache}/old.txt`, 'old');
  await files.writeTextFile(`${cache}/new.txt`, 'new');
  await files.moveFile(`${cache}/new.txt`, `${cache}/old.txt`);
  expect(await files.readTextFile(`${cache}/old.txt`)).toBe('new');
  expect(await files.exists(`${cache}/new.txt`)).toBe(false);
});

test('replaces the content of a directory by the download and names the file after its URL', async () => {
  // Without a `body`, the browser's `download` takes the whole `blob()` instead of reading it in
  // parts.
  const answer = { ok: true, blob: async () => new Blob(['new']) };
  const fetched = jest.fn(async () => answer as Response);
  Object.assign(globalThis, { fetch: fetched });
  await files.writeTextFile(`${cache}/unnamed/old`, 'old');
  const fetchFrom = (address: string) =>
    files.downloadIntoDirectory(address, `${cache}/unnamed`, name => `safe-${name}`);
  // The name comes from the last part of the URL's path without the query, so "download" becomes
  // "safe-download". The earlier file "old" has to disappear.
  expect(await fetchFrom('https://files.example/a/download?id=12')).toBe(`${cache}/unnamed/safe-download`);
  fetched.mockRejectedValue(new Error('lost'));
  await expect(fetchFrom('https://files.example/b')).rejects.toThrow('lost');
  // The failed second download must leave the result of the first one in place.
  expect((await files.listDirectory(`${cache}/unnamed`)).map(({ filename }) => filename)).toEqual(['safe-download']);
});

test('ignores trailing slashes of a path, without slow backtracking', async () => {
  await files.writeTextFile(`${cache}/ends/a.txt`, 'a');
  expect(await files.exists(`${cache}/ends//`)).toBe(true);
  const start = performance.now();
  // The slashes don't end the path, so a pattern such as `/\/+$/` could retry from each of them,
  // about five billion steps for 100,000 slashes.
  expect(await files.exists(`${cache}/${'/'.repeat(100_000)}a`)).toBe(false);
  expect(performance.now() - start).toBeLessThan(500);
});
