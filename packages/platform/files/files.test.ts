import * as files from '.';

const cache = files.cacheDirectory();

test('what was written is found under the encoded and the plain path', async () => {
  const path = `${cache}/reports/招标 公告 50%.txt`;
  await files.writeText(path, '内容');
  expect(await files.readText(path.slice('file://'.length))).toBe('内容');
  expect(await files.readText(`${cache}/reports/${encodeURIComponent('招标 公告 50%.txt')}`)).toBe('内容');
  expect(await files.readBase64(path)).toBe('5YaF5a65');
  expect(await files.digestFile(path, 'MD5')).toBe('2d711b09bd0db0ad240cc83b30dd8014');
});

test('a directory lists its own entries only and goes with all that lies in it', async () => {
  await files.writeText(`${cache}/viewer/a.txt`, 'a');
  await files.writeText(`${cache}/viewer/sub/deep/b.txt`, 'bb');
  await files.writeText(`${cache}/viewer2/c.txt`, 'c');

  const listed = await files.listDirectory(`${cache}/viewer`);
  expect(listed.map(({ filename, type, size }) => [filename, type, size])).toEqual([
    ['a.txt', 'file', 1],
    ['sub', 'directory', 0],
  ]);

  await files.deleteFile(`${cache}/viewer`);
  expect(await files.exists(`${cache}/viewer/sub/deep/b.txt`)).toBe(false);
  expect(await files.exists(`${cache}/viewer2/c.txt`)).toBe(true);
  await expect(files.listDirectory(`${cache}/viewer`)).rejects.toThrow('No such directory');
});

test('moving replaces the target and leaves nothing at the old place', async () => {
  await files.writeText(`${cache}/old.txt`, 'old');
  await files.writeText(`${cache}/new.txt`, 'new');
  await files.moveFile(`${cache}/new.txt`, `${cache}/old.txt`);
  expect(await files.readText(`${cache}/old.txt`)).toBe('new');
  expect(await files.exists(`${cache}/new.txt`)).toBe(false);
});

test('what is fetched into a directory takes the place of all in it, and its name from the address', async () => {
  const answer = { ok: true, blob: async () => new Blob(['new']) };
  const fetched = jest.fn(async () => answer as Response);
  Object.assign(globalThis, { fetch: fetched });
  await files.writeText(`${cache}/unnamed/old`, 'old');
  const fetchFrom = (address: string) => files.downloadInto(address, `${cache}/unnamed`, name => `safe-${name}`);
  expect(await fetchFrom('https://files.example/a/download?id=12')).toBe(`${cache}/unnamed/safe-download`);
  fetched.mockRejectedValue(new Error('lost'));
  await expect(fetchFrom('https://files.example/b')).rejects.toThrow('lost');
  expect((await files.listDirectory(`${cache}/unnamed`)).map(({ filename }) => filename)).toEqual(['safe-download']);
});

test('a path ends before its strokes, however many there are', async () => {
  await files.writeText(`${cache}/ends/a.txt`, 'a');
  expect(await files.exists(`${cache}/ends//`)).toBe(true);
  const start = performance.now();
  expect(await files.exists(`${cache}/${'/'.repeat(100_000)}a`)).toBe(false);
  expect(performance.now() - start).toBeLessThan(500);
});
