import { openDocument } from '@pelloq/platform/documents';
import { deleteFile, getFileEntry, readTextFile } from '@pelloq/platform/files';
import { downloadToCache } from '@pelloq/transfer/cached-download';
import { type UploadRequest, type UploadResult, uploadFile } from '@pelloq/transfer/upload';
import axios from 'axios';
import { FssError } from './FssError';
import { type FssEnvironment, getFssServerUrl } from './servers';
import { createSignedHeaders, type FssParameters } from './signature';

export type FssClientOptions = {
  appName: string;
  appSecret: string;
  env: FssEnvironment | 'custom';
  /** Base URL of the service. Required if `env` is "custom", otherwise ignored. */
  server?: string;
  /** HTTP headers for all requests. */
  headers?: Record<string, string>;
};

/** Additional request parameters, except `headers`, which are sent as HTTP headers. */
export type FssExtra = FssParameters & { headers?: Record<string, string> };

type FssResponse<Data = undefined> = { success: boolean; code?: number; message?: string; data?: Data };
type FileRequest = { filePath: string; extra?: FssExtra };

export type FssUpload = Pick<UploadRequest<UploadResult>, 'file' | 'filename' | 'signal'> & {
  extra?: FssExtra;
  onUploadProgress?: (progress: { loaded: number; total: number }) => void;
};

/**
 * Maximum size of an error response in bytes. The service returns errors with status 200 in place of the file, so each
 * download that is smaller than this is checked for an error.
 */
const maxErrorSize = 10_000;

/** Client of the file storage service. Signs each request with `appSecret`. */
export class FssClient {
  readonly config: { appName: string; appSecret: string; url: string; headers: Record<string, string> };

  constructor({ appName, appSecret, env, server, headers = {} }: FssClientOptions) {
    this.config = { appName, appSecret, url: getFssServerUrl(env, server), headers };
  }

  async upload({ file, filename, signal, extra, onUploadProgress }: FssUpload) {
    if (onUploadProgress !== undefined && typeof onUploadProgress !== 'function') {
      throw new FssError({ message: '上传进度回调类型必须是function' });
    }
    const { parameters, ...request } = this.prepare('uploadHandler.fss', { appName: this.config.appName }, extra);
    const response = await uploadFile({
      ...request,
      file,
      filename,
      signal,
      fields: Object.entries(parameters).map(([name, value]) => ({ name, data: String(value) })),
      onProgress: share => onUploadProgress?.({ loaded: share, total: 1 }),
      readAnswer: ({ data }): FssResponse<{ original: string; url: string; hash: string; title: string }> =>
        JSON.parse(data),
    });
    if (!response.success || !('data' in response) || !response.data) throw new FssError(response, '上传失败');
    const { original, url: filePath, hash, title } = response.data;
    return {
      success: true as const,
      code: response.code,
      message: '上传成功',
      data: { original, filePath, hash, title },
    };
  }

  /** Starts packing several files into one archive. Call `packingProgress` repeatedly until the archive is ready. */
  batchDownload = (request: FssParameters) => this.ask('batchDownloadHandler.fss', request);

  async download({ fileName, filePath, extra }: FileRequest & { fileName: string }) {
    const name = fileName.trim();
    if (!name) throw new FssError({ message: '文件名称不能为空' });
    const path = requirePath(filePath.trim());

    const defaults = { filePath: path, fileName: Math.random().toString().slice(-8) };
    const { url, headers, parameters } = this.prepare('downloadHandler.fss', defaults, extra);
    const extension = name.includes('.') ? '' : (path.match(/\.\w+$/)?.[0] ?? '');
    const downloadUrl = axios.getUri({ url, params: parameters });
    const copy = await downloadToCache({ url: downloadUrl, name: name + extension, folder: 'fss', headers });

    const error = await readErrorResponse(copy);
    if (error) {
      await deleteFile(copy);
      throw new FssError({ code: 400, ...error }, '服务异常');
    }
    await openDocument(copy);
    return { success: true as const, code: 200, message: '请求成功', data: undefined };
  }

  async packingProgress({ filePath, extra }: FileRequest) {
    const response = await this.ask('packageStateHandler.fss', { filePath: requirePath(filePath) }, extra);
    if (!response.success) throw response;
    return response;
  }

  /** Returns a public URL for a file. The URL expires after `extra.expireInSecs` seconds. */
  async getPreviewUrl({ filePath, extra }: FileRequest) {
    const path = requirePath(filePath.trim());
    if (!path.includes('.')) throw new FssError({ message: '文件路径不正确' });

    const response = await this.ask<{ url: string; end: number }>('previewHandler.fss', { filePath: path }, extra);
    if (!response.success || !response.data) throw new FssError(response);
    const { url, end: expired } = response.data;
    return { success: true as const, code: 200, message: 'success', data: { url, expired } };
  }

  waterMarking = (request: FssParameters) => this.ask('waterMarkHandler.fss', request);

  private prepare(handler: string, defaults: FssParameters, extra: FssExtra = {}) {
    const { headers, ...further } = extra;
    // Removes `headers` from the caller's object. This is part of the API, so callers may rely on it.
    delete extra.headers;
    const parameters = { ...defaults, ...further };
    const signed = createSignedHeaders(parameters, { ...this.config, handler });
    return {
      url: `${this.config.url}/${handler}`,
      parameters,
      headers: { ...signed, ...this.config.headers, ...headers },
    };
  }

  private async ask<Data>(handler: string, defaults: FssParameters, extra?: FssExtra): Promise<FssResponse<Data>> {
    const { url, parameters: params, headers } = this.prepare(handler, defaults, extra);
    return (await axios.get(url, { params, headers })).data;
  }
}

function requirePath(path: string) {
  if (!path) throw new FssError({ message: '文件路径不能为空' });
  return path;
}

async function readErrorResponse(path: string): Promise<FssResponse | undefined> {
  if ((await getFileEntry(path)).size >= maxErrorSize) return undefined;
  try {
    const response = JSON.parse(await readTextFile(path));
    return response?.success === false ? response : undefined;
  } catch {
    // The file isn't JSON, so it is the requested file and not an error response.
    return undefined;
  }
}
