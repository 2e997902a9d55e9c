import { appendFile } from '@pelloq/platform/files';
import { getAppState, onAppStateChange } from '@pelloq/platform/system';
import axios, { isCancel } from 'axios';
import { getFileAbsolutePath, getFileExtension } from './file-path';

export const UploadErrorCode = { unknown: 0, cancel: 1 } as const;

/** What an upload needs to know of a picked file. */
export type UploadedFile = {
  path?: string;
  mime?: string;
  /** Also a MIME type, unless it is the kind that a picker gave the file. */
  type?: string;
  size?: number;
  modificationDate?: number | string;
};

export type UploadResult = {
  success: boolean;
  /** Why it failed, for the user. */
  message?: string;
  errorCode?: number;
  filename?: string;
  ossKey?: string;
  url?: string;
  /** In bytes. */
  size?: number;
};

export type UploadRequest<Result extends UploadResult> = {
  file: UploadedFile;
  /** What the service shall call it; a name made of the time unless given. */
  filename?: string;
  url: string;
  method?: 'POST' | 'PUT';
  headers?: Record<string, string>;
  /** Name of the form part that holds the file. */
  field?: string;
  /** Further parts of the form. */
  fields?: { name: string; data: string }[];
  /** Reads the answer, whose `data` is the body as text. */
  readAnswer: (answer: { data: string; status: number }) => Result;
  signal?: AbortSignal;
  /** Told the sent share, from 0 to 1. */
  onProgress?: (share: number) => void;
};

/** Sends a local file as a form. Never rejects: a failure is a result too. */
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
    await appendFile(form, field, { path, filename: filename || `${Date.now()}.${getFileExtension(path)}`, mime });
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
    return readAnswer(await sendInFront(send));
  } catch (failure) {
    if (isCancel(failure)) return { success: false, message: '取消上传', errorCode: UploadErrorCode.cancel };
    return {
      success: false,
      message: isCutOff(failure) ? '网络错误' : '上传文件发生错误',
      errorCode: UploadErrorCode.unknown,
    };
  }
}

const isCutOff = (failure: unknown) => axios.isAxiosError(failure) && !isCancel(failure) && !failure.response;

/** Sends again what was cut off while the app was in the background, where an iPhone lets nothing go on for long. */
async function sendInFront<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  let wasAway = getAppState() === 'background';
  const stopWatching = onAppStateChange(state => {
    wasAway ||= state === 'background';
  });
  try {
    return await send();
  } catch (failure) {
    if (!wasAway || !isCutOff(failure)) throw failure;
  } finally {
    stopWatching();
  }
  await untilInFront();
  return sendInFront(send);
}

const untilInFront = () =>
  new Promise<void>(resolve => {
    if (getAppState() === 'active') return resolve();
    const stop = onAppStateChange(state => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
