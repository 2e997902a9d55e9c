/** @jest-environment node */
import { openDocument } from '@pelloq/platform/documents';
import { writeBase64, writeText } from '@pelloq/platform/files';
import settings from '../../settings/sandbox.json';
import { FileService, FssClient, type FssClientOptions, setFssServer } from '.';

// The sandbox runs in this process, which therefore isn't a browser.
jest.mock('@pelloq/platform/system', () => ({
  getOS: () => 'android',
  getAppState: () => 'active',
  onAppStateChange: () => () => {},
}));
jest.mock('@pelloq/platform/documents', () => ({ openDocument: jest.fn() }));

// Node's blobs read themselves. As on an iPhone, nothing but text can be read as such.
globalThis.FileReader = class {
  result?: string;
  onload?: () => void;
  onerror?: () => void;
  async readAsText(blob: Blob) {
    try {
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
  // Not imported: the types of the app know nothing of a server's.
  const { startSandbox } = jest.requireActual('../../sandbox/server');
  sandbox = await startSandbox({ port: 0 });
  const server = `http://127.0.0.1:${sandbox.port}${url}`;
  setFssServer(server);
});
afterAll(() => sandbox.close());

test('an uploaded file is found under its preview address', async () => {
  await writeText('/cache/offer.txt', '报价单');
  const files = FileService();
  await expect(files.getFileFullUrl('/a.txt')).rejects.toThrow('请先调用 init 初始化');

  files.init({ appEnv: 'development', appName, appSecret });
  const shares: number[] = [];
  const stored = await files.fileUploadRequest({
    file: { path: '/cache/offer.txt' },
    onProgress: ({ percent }) => shares.push(percent),
  });
  expect(stored).toMatchObject({ success: true, message: '上传成功' });
  expect(shares.at(-1)).toBe(100);

  const address = await files.getFileFullUrl(stored.data.filePath);
  expect(await (await fetch(address)).text()).toBe('报价单');
});

test('a stored file is fetched and opened, however small', async () => {
  const client = new FssClient({ appName, appSecret, env: 'qa' });
  await writeBase64('/cache/small.pdf', 'JVBERi0xLjQKJeLjz9M=');
  const small = await client.upload({ file: { path: '/cache/small.pdf' } });
  for (const filePath of ['/documents/tender-document.pdf', small.data.filePath]) {
    await client.download({ fileName: '到货验收单', filePath });
    expect(openDocument).toHaveBeenLastCalledWith(expect.stringMatching(/到货验收单\.pdf$/));
  }
  expect(openDocument).toHaveBeenCalledTimes(2);
});

test('the service refuses an application that signs with another secret, and the refusal is not opened as a file', async () => {
  const client = new FssClient({ appName, appSecret: 'other', env: 'qa' });
  const refusal = { success: false, code: 403 };
  await expect(client.getPreviewUrl({ filePath: '/a.txt' })).rejects.toMatchObject(refusal);
  jest.mocked(openDocument).mockClear();
  await expect(client.download({ fileName: 'a.txt', filePath: '/a.txt' })).rejects.toMatchObject(refusal);
  expect(openDocument).not.toHaveBeenCalled();
});

test.each<[Partial<FssClientOptions>, string]>([
  [{ env: 'custom' }, 'sdk初始化失败：server字段不能为空'],
  [{ env: 'custom', server: 'files.example.com' }, 'sdk初始化失败： server字段不合法'],
  [{ env: 'test' as 'qa' }, 'sdk初始化失败：env类型错误'],
])('%j fails with "%s"', (options, message) => {
  expect(() => new FssClient({ appName, appSecret, env: 'qa', ...options })).toThrow(new Error(message));
});

test.each([
  ['  ', '文件路径不能为空'],
  ['/folder/file', '文件路径不正确'],
])('a preview of "%s" is refused with "%s"', async (filePath, message) => {
  const client = new FssClient({ appName, appSecret, env: 'dev' });
  await expect(client.getPreviewUrl({ filePath })).rejects.toMatchObject({ success: false, message });
});
