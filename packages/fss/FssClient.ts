import { openDocument } from '@pelloq/platform/documents';
import { deleteFile, getEntry, readText } from '@pelloq/platform/files';
import { downloadToCache } from '@pelloq/transfer/cached-download';
import { type UploadRequest, type UploadResult, uploadFile } from '@pelloq/transfer/upload';
import axios from 'axios';
import { FssError } from './FssError';
import { type FssEnvironment, serverOf } from './servers';
import { type FssParameters, signedHeaders } from './signature';

export type FssClientOptions = {
  appName: string;
  appSecret: string;
  env: FssEnvironment | 'custom';
  /** Base address, for "custom" only. */
  server?: string;
  /** Sent with every request. */
  headers?: Record<string, string>;
};

/** Further parameters of a request; `headers` are sent as such. */
export type FssExtra = FssParameters & { headers?: Record<string, string> };

type FssAnswer<Data = undefined> = { success: boolean; code?: number; message?: string; data?: Data };
type FileRequest = { filePath: string; extra?: FssExtra };

export type FssUpload = Pick<UploadRequest<UploadResult>, 'file' | 'filename' | 'signal'> & {
  extra?: FssExtra;
  onUploadProgress?: (progress: { loaded: number; total: number }) => void;
};

/** Refusals come with the status of a success, in the place of the file. */
const longestRefusal = 10_000;

/** The file-storage service, which answers signed requests of registered applications. */
export class FssClient {
  readonly config: { appName: string; appSecret: string; url: string; headers: Record<string, string> };

  constructor({ appName, appSecret, env, server, headers = {} }: FssClientOptions) {
    this.config = { appName, appSecret, url: serverOf(env, server), headers };
  }

  async upload({ file, filename, signal, extra, onUploadProgress }: FssUpload) {
    if (onUploadProgress !== undefined && typeof onUploadProgress !== 'function') {
      throw new FssError({ message: '上传进度回调类型必须是function' });
    }
    const { parameters, ...request } = this.prepare('uploadHandler.fss', { appName: this.config.appName }, extra);
    const answer = await uploadFile({
      ...request,
      file,
      filename,
      signal,
      fields: Object.entries(parameters).map(([name, value]) => ({ name, data: String(value) })),
      onProgress: share => onUploadProgress?.({ loaded: share, total: 1 }),
      readAnswer: ({ data }): FssAnswer<{ original: string; url: string; hash: string; title: string }> =>
        JSON.parse(data),
    });
    if (!answer.success || !('data' in answer) || !answer.data) throw new FssError(answer, '上传失败');
    const { original, url: filePath, hash, title } = answer.data;
    return {
      success: true as const,
      code: answer.code,
      message: '上传成功',
      data: { original, filePath, hash, title },
    };
  }

  /** Several files as one package, which takes a while to be packed. */
  batchDownload = (request: FssParameters) => this.ask('batchDownloadHandler.fss', request);

  async download({ fileName, filePath, extra }: FileRequest & { fileName: string }) {
    const name = fileName.trim();
    if (!name) throw new FssError({ message: '文件名称不能为空' });
    const path = requirePath(filePath.trim());

    const own = { filePath: path, fileName: Math.random().toString().slice(-8) };
    const { url, headers, parameters } = this.prepare('downloadHandler.fss', own, extra);
    const ending = name.includes('.') ? '' : (path.match(/\.\w+$/)?.[0] ?? '');
    const address = axios.getUri({ url, params: parameters });
    const copy = await downloadToCache({ url: address, name: name + ending, folder: 'fss', headers });

    const refusal = await findRefusal(copy);
    if (refusal) {
      await deleteFile(copy);
      throw new FssError({ code: 400, ...refusal }, '服务异常');
    }
    await openDocument(copy);
    return { success: true as const, code: 200, message: '请求成功', data: undefined };
  }

  async packingProgress({ filePath, extra }: FileRequest) {
    const answer = await this.ask('packageStateHandler.fss', { filePath: requirePath(filePath) }, extra);
    if (!answer.success) throw answer;
    return answer;
  }

  /** An address under which anybody can open the file for a time, in seconds: `extra.expireInSecs`. */
  async getPreviewUrl({ filePath, extra }: FileRequest) {
    const path = requirePath(filePath.trim());
    if (!path.includes('.')) throw new FssError({ message: '文件路径不正确' });

    const answer = await this.ask<{ url: string; end: number }>('previewHandler.fss', { filePath: path }, extra);
    if (!answer.success || !answer.data) throw new FssError(answer);
    const { url, end: expired } = answer.data;
    return { success: true as const, code: 200, message: 'success', data: { url, expired } };
  }

  waterMarking = (request: FssParameters) => this.ask('waterMarkHandler.fss', request);

  private prepare(handler: string, own: FssParameters, extra: FssExtra = {}) {
    const { headers, ...further } = extra;
    // Callers are promised that their record then holds its parameters alone.
    delete extra.headers;
    const parameters = { ...own, ...further };
    const signed = signedHeaders(parameters, { ...this.config, handler });
    return {
      url: `${this.config.url}/${handler}`,
      parameters,
      headers: { ...signed, ...this.config.headers, ...headers },
    };
  }

  private async ask<Data>(handler: string, own: FssParameters, extra?: FssExtra): Promise<FssAnswer<Data>> {
    const { url, parameters: params, headers } = this.prepare(handler, own, extra);
    return (await axios.get(url, { params, headers })).data;
  }
}

function requirePath(path: string) {
  if (!path) throw new FssError({ message: '文件路径不能为空' });
  return path;
}

async function findRefusal(path: string): Promise<FssAnswer | undefined> {
  if ((await getEntry(path)).size >= longestRefusal) return undefined;
  try {
    const answer = JSON.parse(await readText(path));
    return answer?.success === false ? answer : undefined;
  } catch {
    // The file itself, which may not even be text.
    return undefined;
  }
}
