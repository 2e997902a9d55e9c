/*
 * Runs the file functions on real paths in the cache directory, and downloads from a small HTTP
 * server that the tests start themselves. The server's answer depends on the path asked for:
 * whole, without a length, missing or broken off. Most tests write first and read back through
 * another function or another form of the path, so that both sides have to agree on where a file
 * lies.
 */
import { unzip } from '@pelloq/platform/archive';
import * as files from '@pelloq/platform/files';

const cache = files.cacheDirectory();

/** Announces four bytes at each address but "/unsized", and sends them all there and at "/whole" alone. */
const server = require('node:http').createServer((request: { url: string }, response: Response) => {
  // A chunked answer names no length, which is why the progress of "/unsized" has an undefined
  // `total`.
  const size = request.url === '/unsized' ? { 'Transfer-Encoding': 'chunked' } : { 'Content-Length': 4 };
  // The 404 comes with a full body too, so a download that didn't look at the status would save
  // it.
  response.writeHead(request.url === '/missing' ? 404 : 200, size);
  // Two of the four promised bytes go out, and the connection is cut once they are written.
  if (request.url === '/broken') response.write('ne', () => response.destroy());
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
  // Port 0 lets the system pick a free one, so the address is known only in this callback, and the
  // tests wait for `done`.
  server.listen(0, '127.0.0.1', () => {
    origin = `http://127.0.0.1:${server.address().port}`;
    done();
  });
});
afterAll(() => {
  // `close` waits for open connections, and those kept alive would hold it up.
  server.closeAllConnections();
  server.close();
});

test('what was written is found under the encoded and the plain path', async () => {
  // Space, "#" and "%" mean something else in an address. "50%." isn't even a valid escape, so
  // decoding the plain path blindly would throw.
  const path = `${cache}/reports/招标 公告#1 50%.txt`;
  await files.writeText(path, '内容');
  expect(await files.readText(path.slice('file://'.length))).toBe('内容');
  expect(await files.readText(`${cache}/reports/${encodeURIComponent('招标 公告#1 50%.txt')}`)).toBe('内容');
  // The two signs take three bytes each in UTF-8: 6 bytes, which is the `size` below, and 8
  // letters of Base64.
  expect(await files.readBase64(path)).toBe('5YaF5a65');
  expect(await files.digestFile(path, 'MD5')).toBe('2d711b09bd0db0ad240cc83b30dd8014');
  expect(await files.getEntry(path)).toMatchObject({ path, filename: '招标 公告#1 50%.txt', type: 'file', size: 6 });
});

test('moving and copying replace the target, and a directory goes with all that lies in it', async () => {
  await files.writeText(`${cache}/a/old.txt`, 'old');
  await files.writeBase64(`${cache}/new.txt`, 'bmV3');
  // Has to come before the move, which takes `new.txt` away. The test doesn't make the folder
  // `copies` itself.
  await files.copyFile(`${cache}/new.txt`, `${cache}/a/copies/copy.txt`);
  await files.moveFile(`${cache}/new.txt`, `${cache}/a/old.txt`);
  expect(await files.exists(`${cache}/new.txt`)).toBe(false);
  expect(await files.readText(`${cache}/a/old.txt`)).toBe('new');

  const listed = await files.listDirectory(`${cache}/a`);
  // Only direct children are listed, so `copy.txt` is absent. Sorting makes the order of the
  // listing irrelevant.
  expect(listed.map(({ path, type }) => [path, type]).sort()).toEqual([
    [`${cache}/a/copies`, 'directory'],
    [`${cache}/a/old.txt`, 'file'],
  ]);
  await files.deleteFile(`${cache}/a`);
  // Deleting what is already gone has to succeed.
  await files.deleteFile(`${cache}/a`);
  expect(await files.exists(`${cache}/a/copies/copy.txt`)).toBe(false);
});

test('an archive is unpacked into its folder', async () => {
  // The archive here is JSON from entry name to text, not real zip data.
  await files.writeText(`${cache}/招标 文件.zip`, JSON.stringify({ '清单.txt': '水泥' }));
  // The source is given encoded and the target plain, and both have to be understood.
  await unzip(`${cache}/${encodeURIComponent('招标 文件.zip')}`, `${cache}/招标 文件`);
  expect(await files.readText(`${cache}/招标 文件/清单.txt`)).toBe('水泥');
});

test('React Native is told where a file lies that it sends', async () => {
  const append = jest.fn();
  await files.appendFile({ append } as never, 'file', { path: `${cache}/报价 1.pdf`, filename: '报价 1.pdf' });
  // The address is encoded while `name` stays readable; the type isn't passed in and has to follow
  // from the ending.
  const uri = `${cache}/${encodeURIComponent('报价 1.pdf')}`;
  expect(append).toHaveBeenCalledWith('file', { uri, name: '报价 1.pdf', type: 'application/pdf' });
});

test('a download makes its folder, and replaces a file with a whole answer alone', async () => {
  const path = `${cache}/downloads/tender/notice.pdf`;
  const onProgress = jest.fn();
  await files.downloadFile(`${origin}/whole`, path, { onProgress });
  expect(await files.readText(path)).toBe('new!');
  expect(onProgress).toHaveBeenLastCalledWith({ received: 4, total: 4 });
  await files.downloadFile(`${origin}/unsized`, path, { onProgress });
  expect(onProgress).toHaveBeenCalledWith({ received: 4, total: undefined });

  // Each of the three failures below has to leave this text in place.
  await files.writeText(path, 'kept');
  const abort = new AbortController();
  abort.abort();
  await expect(files.downloadFile(`${origin}/missing`, path)).rejects.toThrow('404');
  // The controller itself serves as the options, since it has a `signal`; it is aborted before the
  // download starts.
  await expect(files.downloadFile(`${origin}/whole`, path, abort)).rejects.toMatchObject({ name: 'AbortError' });
  await expect(files.downloadFile(`${origin}/broken`, path)).rejects.toThrow();
  expect(await files.readText(path)).toBe('kept');
  // Only the kept file is there: no half-written one stays beside it.
  expect(await files.listDirectory(`${cache}/downloads/tender`)).toHaveLength(1);

  await files.downloadFile(`${origin}/whole`, path);
  expect(await files.readText(path)).toBe('new!');
});
