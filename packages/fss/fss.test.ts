/** @jest-environment node */
import { openDocument } from '@pelloq/platform/documents';
import { writeBase64File, writeTextFile } from '@pelloq/platform/files';
import settings from '../../settings/sandbox.json';
import { FileService, FssClient, type FssClientOptions, setFssServerUrl } from '.';

// The tests run in Node instead of jsdom, since they start a local server. The browser versions of these modules would
// need a DOM.
jest.mock('@pelloq/platform/system', () => ({
  getOS: () => 'android',
  getAppLifecycleState: () => 'active',
  onAppLifecycleChange: () => () => {},
}));
jest.mock('@pelloq/platform/documents', () => ({ openDocument: jest.fn() }));

// Replaces `FileReader`, which Node lacks. As on iOS, it fails for files that aren't text.
globalThis.FileReader = class {
  result?: string;
  onload?: () => void;
  onerror?: () => void;
  /**
   * Waits for the blob's bytes first, so handlers that are assigned right after this call are
   * still reached.
   */
  async readAsText(blob: Blob) {
    try {
      // With `fatal`, bytes that aren't valid UTF-8 throw and lead to `onerror`. Without it, they
      // would be replaced and the file would pass as text.
      this.result = new TextDecoder('utf-8', { fatal: true }).decode(await blob.arrayBuffer());
      this.onload?.();
    } catch {
      this.onerror?.();
    }
  }
} as unknown as typeof FileReader;

const { appName, appSecret, url } = settings.fss;
let sandbox: { port: number; close: () => Promise<void> };

beforeAll(async () => {
  // Uses `requireActual` instead of an import, since the app's type check doesn't include the server.
  const { startSandbox } = jest.requireActual('../../sandbox/server');
  // Port 0 lets the system pick a free port, so the URL can only be put together once the server
  // has started.
  sandbox = await startSandbox({ port: 0 });
  const server = `http://127.0.0.1:${sandbox.port}${url}`;
  // A client copies this URL in its constructor, so it has to be set before the tests create
  // theirs.
  setFssServerUrl(server);
});
afterAll(() => sandbox.close());

test('uploads a file and returns its preview URL', async () => {
  await writeTextFile('/cache/offer.txt', '报价单');
  const files = FileService();
  await expect(files.getFileFullUrl('/a.txt')).rejects.toThrow('请先调用 init 初始化');

  files.init({ appEnv: 'development', appName, appSecret });
  const percentages: number[] = [];
  const stored = await files.fileUploadRequest({
    file: { path: '/cache/offer.txt' },
    onProgress: ({ percent }) => percentages.push(percent),
  });
  expect(stored).toMatchObject({ success: true, message: '上传成功' });
  // The client reports progress as a share with a total of 1, so a finished upload gives 1 / 1 *
  // 100 = 100.
  expect(percentages.at(-1)).toBe(100);

  const previewUrl = await files.getFileFullUrl(stored.data.filePath);
  expect(await (await fetch(previewUrl)).text()).toBe('报价单');
});

test('downloads and opens a stored file, even a very small one', async () => {
  const client = new FssClient({ appName, appSecret, env: 'qa' });
  // These 20 base64 characters hold at most 15 bytes, far below `maxErrorSize`. The client
  // therefore reads the download as a possible error response before it opens it.
  await writeBase64File('/cache/small.pdf', 'JVBERi0xLjQKJeLjz9M=');
  const small = await client.upload({ file: { path: '/cache/small.pdf' } });
  for (const filePath of ['/documents/tender-document.pdf', small.data.filePath]) {
    await client.download({ fileName: '到货验收单', filePath });
    // The requested name has no dot, so the client appends the extension found at the end of
    // `filePath`.
    expect(openDocument).toHaveBeenLastCalledWith(expect.stringMatching(/到货验收单\.pdf$/));
  }
  expect(openDocument).toHaveBeenCalledTimes(2);
});

test('rejects requests with a wrong secret and doesn’t open the error response as a file', async () => {
  const client = new FssClient({ appName, appSecret: 'other', env: 'qa' });
  const error = { success: false, code: 403 };
  await expect(client.getPreviewUrl({ filePath: '/a.txt' })).rejects.toMatchObject(error);
  // Forgets the calls recorded by the download test, which would make the last check fail.
  jest.mocked(openDocument).mockClear();
  // Code 403 comes from the error response and replaces the 400 that `download` uses if the
  // response has no code.
  await expect(client.download({ fileName: 'a.txt', filePath: '/a.txt' })).rejects.toMatchObject(error);
  expect(openDocument).not.toHaveBeenCalled();
});

test.each<[Partial<FssClientOptions>, string]>([
  [{ env: 'custom' }, 'sdk初始化失败：server字段不能为空'],
  [{ env: 'custom', server: 'files.example.com' }, 'sdk初始化失败： server字段不合法'],
  [{ env: 'test' as 'qa' }, 'sdk初始化失败：env类型错误'],
])('FssClient throws for the options %j: %s', (options, message) => {
  // Passing an error object compares the whole message, whereas a string would also match a part
  // of it.
  expect(() => new FssClient({ appName, appSecret, env: 'qa', ...options })).toThrow(new Error(message));
});

// Both fail before a request is sent: the first path is empty after trimming, the second contains
// no dot.
test.each([
  ['  ', '文件路径不能为空'],
  ['/folder/file', '文件路径不正确'],
])('getPreviewUrl rejects the path "%s": %s', async (filePath, message) => {
  const client = new FssClient({ appName, appSecret, env: 'dev' });
  await expect(client.getPreviewUrl({ filePath })).rejects.toMatchObject({ success: false, message });
});
