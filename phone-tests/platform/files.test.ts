import { unzip } from '@pelloq/platform/archive';
import * as files from '@pelloq/platform/files';
import { downloadToCache } from '@pelloq/transfer/cached-download';
import { Platform } from 'react-native';

const { default: ReactNativeFormData } = jest.requireActual('react-native/Libraries/Network/FormData');

const cache = files.cacheDirectory();

const asked: { url: string; headers: Record<string, string> }[] = [];

/**
 * Sends four bytes and a Content-Length header by default. "/broken" closes the connection early, "/slow" pauses,
 * "/unsized" sends no Content-Length.
 */
const server = require('node:http').createServer((request: (typeof asked)[number], response: Response) => {
  asked.push(request);
  const size = request.url === '/unsized' ? { 'Transfer-Encoding': 'chunked' } : { 'Content-Length': 4 };
  const name = request.url.startsWith('/download?') && { 'Content-Disposition': 'filename="..%2F..%2Foffer.pdf"' };
  response.writeHead(request.url === '/missing' ? 404 : 200, { ...size, ...name });
  if (request.url === '/broken') response.write('ne', () => response.destroy());
  else if (request.url === '/slow') response.write('ne', () => setTimeout(() => response.end('w!'), 100));
  else response.end('new!');
});
type Response = {
  writeHead(status: number, headers: object): void;
  write(text: string, then: () => void): void;
  end(text: string): void;
  destroy(): void;
};
let origin: string;
beforeAll(done => {
  server.listen(0, '127.0.0.1', () => {
    origin = `http://127.0.0.1:${server.address().port}`;
    done();
  });
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

afterEach(() => jest.restoreAllMocks());

test('reads written files by their encoded and their plain path', async () => {
  const path = `${cache}/reports/招标 公告#1 50%.txt`;
  await files.writeTextFile(path, '内容');
  expect(await files.readTextFile(path.slice('file://'.length))).toBe('内容');
  expect(await files.readTextFile(`${cache}/reports/${encodeURIComponent('招标 公告#1 50%.txt')}`)).toBe('内容');
  expect(await files.readFileAsBase64(path)).toBe('5YaF5a65');
  expect(await files.digestFile(path, 'MD5')).toBe('2d711b09bd0db0ad240cc83b30dd8014');
  expect(await files.getFileEntry(path)).toMatchObject({
    path,
    filename: '招标 公告#1 50%.txt',
    type: 'file',
    size: 6,
  });
});

test('replaces the target when moving or copying, and deletes a directory with its content', async () => {
  await files.writeTextFile(`${cache}/a/old.txt`, 'old');
  await files.writeBase64File(`${cache}/new.txt`, 'bmV3');
  await files.copyFile(`${cache}/new.txt`, `${cache}/a/copies/copy.txt`);
  await files.moveFile(`${cache}/new.txt`, `${cache}/a/old.txt`);
  expect(await files.exists(`${cache}/new.txt`)).toBe(false);
  expect(await files.readTextFile(`${cache}/a/old.txt`)).toBe('new');

  const listed = await files.listDirectory(`${cache}/a`);
  expect(listed.map(({ path, type }) => [path, type]).sort()).toEqual([
    [`${cache}/a/copies`, 'directory'],
    [`${cache}/a/old.txt`, 'file'],
  ]);
  await files.deleteFile(`${cache}/a`);
  await files.deleteFile(`${cache}/a`);
  expect(await files.exists(`${cache}/a/copies/copy.txt`)).toBe(false);
});

test('unpacks an archive into a folder', async () => {
  await files.writeTextFile(`${cache}/招标 文件.zip`, JSON.stringify({ '清单.txt': '水泥' }));
  await unzip(`${cache}/${encodeURIComponent('招标 文件.zip')}`, `${cache}/招标 文件`);
  expect(await files.readTextFile(`${cache}/招标 文件/清单.txt`)).toBe('水泥');
});

test('hashes a large file without reading it into memory at once', async () => {
  await files.writeTextFile(`${cache}/drawings.zip`, 'x'.repeat(200_000));
  expect(await files.digestFile(`${cache}/drawings.zip`, 'MD5')).toMatch(/^[\da-f]{32}$/);
  await expect(files.digestFile(`${cache}/missing.zip`, 'MD5')).rejects.toThrow();
});

test('uploads a file by its URL and encodes its name like a browser', async () => {
  const form: FormData & { getParts(): object[] } = new ReactNativeFormData();
  await files.appendFileToForm(form, 'file', { path: `${cache}/报价 1.pdf`, filename: '报价 "1".pdf' });
  await files.appendFileToForm(form, 'second', { path: `${cache}/报价 1.pdf`, filename: '2.pdf' });
  form.append('name', '1');
  const uri = `${cache}/${encodeURIComponent('报价 1.pdf')}`;
  const named = (disposition: string) => ({ 'content-disposition': `form-data; ${disposition}` });
  const type = { 'content-type': 'application/pdf' };
  expect(form.getParts()).toMatchObject([
    { uri, headers: { ...type, ...named('name="file"; filename="报价 %221%22.pdf"') } },
    { uri, headers: { ...type, ...named('name="second"; filename="2.pdf"') } },
    { string: '1', headers: named('name="name"') },
  ]);
});

test('creates the folder of a download and replaces a file only after a complete response', async () => {
  const path = `${cache}/downloads/tender/notice.pdf`;
  const onProgress = jest.fn();
  await files.downloadFile(`${origin}/whole`, path, { onProgress, headers: { authorization: 'signed' } });
  expect(asked.at(-1)?.headers).toMatchObject({ authorization: 'signed' });
  expect(await files.readTextFile(path)).toBe('new!');
  expect(onProgress).toHaveBeenLastCalledWith({ received: 4, total: 4 });
  await files.downloadFile(`${origin}/unsized`, path, { onProgress });
  expect(onProgress).toHaveBeenCalledWith({ received: 4, total: undefined });

  await files.writeTextFile(path, 'kept');
  const abort = new AbortController();
  abort.abort();
  await expect(files.downloadFile(`${origin}/missing`, path)).rejects.toThrow('404');
  await expect(files.downloadFile(`${origin}/whole`, path, abort)).rejects.toMatchObject({ name: 'AbortError' });
  await expect(files.downloadFile(`${origin}/broken`, path)).rejects.toThrow();
  expect(await files.readTextFile(path)).toBe('kept');
  expect(await files.listDirectory(`${cache}/downloads/tender`)).toHaveLength(1);

  await files.downloadFile(`${origin}/whole`, path);
  expect(await files.readTextFile(path)).toBe('new!');
});

test('completes both of two simultaneous downloads of the same file', async () => {
  const path = `${cache}/twice/1.pdf`;
  const fetchFrom = (address: string) =>
    files.downloadFile(origin + address, path).then(() => files.readTextFile(path));
  expect(await Promise.all(['/slow', '/whole'].map(fetchFrom))).toEqual(['new!', 'new!']);
  expect(await files.listDirectory(`${cache}/twice`)).toHaveLength(1);
});

test.each([
  { system: 'android', name: 'download' },
  { system: 'ios', name: 'offer.pdf' },
] as const)('saves a download without a name in its URL as $name on $system, and reuses it', async row => {
  jest.replaceProperty(Platform, 'OS', row.system);
  const file = { url: `${origin}/download?id=${row.system}`, folder: 'unnamed' };
  const before = asked.length;
  const path = await downloadToCache({ ...file, reuse: true });
  expect(path.split('/').slice(-3)).toEqual(['unnamed', expect.stringMatching(/^\w+$/), row.name]);
  expect(await files.readTextFile(path)).toBe('new!');
  expect(await downloadToCache({ ...file, reuse: true })).toBe(path);
  expect(asked).toHaveLength(before + 1);
  await files.writeTextFile(`${path.slice(0, path.lastIndexOf('/'))}/older.pdf`, 'old');
  expect(await downloadToCache(file)).toBe(path);
  expect(await files.listDirectory(path.slice(0, path.lastIndexOf('/')))).toHaveLength(1);
  await expect(downloadToCache({ url: `${origin}/missing`, folder: 'lost' })).rejects.toThrow('404');
  expect(await files.listDirectory(`${cache}/lost`)).toEqual([]);
});

test.each(['android', 'ios'] as const)('fails a download without a network on %s', async system => {
  jest.replaceProperty(Platform, 'OS', system);
  await expect(files.downloadFile('http://127.0.0.1:1/1.pdf', `${cache}/1.pdf`)).rejects.toThrow();
});

test('cancels a download immediately, even while data arrives', async () => {
  const abort = new AbortController();
  const download = files.downloadFile(`${origin}/slow`, `${cache}/slow/1.pdf`, {
    signal: abort.signal,
    onProgress: () => abort.abort(),
  });
  await expect(download).rejects.toMatchObject({ name: 'AbortError' });
  expect(await files.listDirectory(`${cache}/slow`)).toEqual([]);
});

test.each([
  ['/招标文件 V2.pdf', '/%E6%8B%9B%E6%A0%87%E6%96%87%E4%BB%B6%20V2.pdf'],
  ['/%E6%8B%9B%20V2.pdf?a=%5B1%5D&b=c+d', '/%E6%8B%9B%20V2.pdf?a=%5B1%5D&b=c+d'],
  ['/[1]|50%.pdf?a=50%&b={"c":"^"}', '/%5B1%5D%7C50%25.pdf?a=50%25&b=%7B%22c%22:%22%5E%22%7D'],
])('requests %s with invalid characters encoded once', async (address, expected) => {
  await files.downloadFile(`${origin}${address} `, `${cache}/address.pdf`);
  expect(asked.at(-1)?.url).toBe(expected);
});
