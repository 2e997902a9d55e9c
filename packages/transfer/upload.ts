import { appendFileToForm } from '@pelloq/platform/files';
import { getAppLifecycleState, onAppLifecycleChange } from '@pelloq/platform/system';
import axios, { isCancel } from 'axios';
import { getFileAbsolutePath, getFileExtension } from './file-path';

export const UploadErrorCode = { unknown: 0, cancel: 1 } as const;

/** File to upload. Files from the app's pickers have this form. */
export type FileToUpload = {
  path?: string;
  mime?: string;
  /** MIME type, or a picker's file type such as "image", which is ignored. */
  type?: string;
  size?: number;
  modificationDate?: number | string;
};

export type UploadResult = {
  success: boolean;
  /** Error message for the user. */
  message?: string;
  errorCode?: number;
  filename?: string;
  ossKey?: string;
  url?: string;
  /** File size in bytes. */
  size?: number;
};

export type UploadRequest<Result extends UploadResult> = {
  file: FileToUpload;
  /** Filename that the service receives. By default, a name made from the current time. */
  filename?: string;
  url: string;
  method?: 'POST' | 'PUT';
  headers?: Record<string, string>;
  /** Name of the form field that contains the file. */
  field?: string;
  /** Additional form fields. */
  fields?: { name: string; data: string }[];
  /** Converts the service's response to a result. `data` is the response body as a string. */
  readAnswer: (answer: { data: string; status: number }) => Result;
  signal?: AbortSignal;
  /** Called with the upload progress from 0 to 1. */
  onProgress?: (progress: number) => void;
};

/**
 * Uploads a local file as multipart form data. Never rejects: errors are returned as a result with `success: false`.
 */
export async function uploadFile<Result extends UploadResult>({
  file,
  filename = '',
  url,
  method = 'POST',
  headers,
  field = 'file',
  fields = [],
  readAnswer,
  signal,
  onProgress,
}: UploadRequest<Result>): Promise<Result | UploadResult> {
  const path = await getFileAbsolutePath(file.path);
  if (!path) return { success: false, message: '文件不存在' };

  try {
    const form = new FormData();
    const mime = [file.mime, file.type].find(type => type?.includes('/'));
    await appendFileToForm(form, field, {
      path,
      filename: filename || `${Date.now()}.${getFileExtension(path)}`,
      mime,
    });
    for (const { name, data } of fields) form.append(name, data);

    const send = () =>
      axios.request<string>({
        url,
        method,
        headers,
        data: form,
        responseType: 'text',
        signal,
        onUploadProgress: ({ progress }) => progress !== undefined && onProgress?.(progress),
      });
    return readAnswer(await sendWithRetry(send));
  } catch (failure) {
    if (isCancel(failure)) return { success: false, message: '取消上传', errorCode: UploadErrorCode.cancel };
    return {
      success: false,
      message: isNetworkError(failure) ? '网络错误' : '上传文件发生错误',
      errorCode: UploadErrorCode.unknown,
    };
  }
}

const isNetworkError = (failure: unknown) => axios.isAxiosError(failure) && !isCancel(failure) && !failure.response;

/**
 * Repeats a request that was interrupted in the background, because iOS stops an app's requests there after a while.
 */
async function sendWithRetry<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  let wasAway = getAppLifecycleState() === 'background';
  const stopWatching = onAppLifecycleChange(state => {
    wasAway ||= state === 'background';
  });
  try {
    return await send();
  } catch (failure) {
    if (!wasAway || !isNetworkError(failure)) throw failure;
  } finally {
    stopWatching();
  }
  await waitForForeground();
  return sendWithRetry(send);
}

const waitForForeground = () =>
  new Promise<void>(resolve => {
    if (getAppLifecycleState() === 'active') return resolve();
    const stop = onAppLifecycleChange(state => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
