/*
 * Uploads a file through a module loaded on first use and turns the server's answer into a result
 * with a success flag. Callers can pass their own address and answer reader; otherwise the
 * configured base URL and the parser below apply.
 */
import type { AppUploadOptions } from '@pelloq/application';
import { tokenHeaders } from '@pelloq/http/client';
import type { UploadResult } from '@pelloq/transfer/upload';
import { useConfig } from '../config';
import { AppURL } from '../constants';

// Imported lazily, because the app is often used without uploading anything.
const loadUploader = () => import('@pelloq/transfer/upload');

/** Returns a function that uploads a file with the signed-in user's token. */
export function useUploadFile() {
  const { common } = useConfig();

  async function uploadFile({
    url,
    extraBody,
    onResultHandle = parseUploadResponse,
    ...upload
  }: AppUploadOptions): Promise<UploadResult> {
    // A failed import becomes an ordinary failed result, so callers don't need to catch it.
    const uploader = await loadUploader().catch(() => undefined);
    if (!uploader) return { success: false, message: '网络错误' };
    return uploader.uploadFile({
      ...upload,
      url: url ?? common.baseUrl + AppURL.GEN.uploadFile,
      headers: tokenHeaders({}, common.apikey),
      fields: extraBody && [extraBody],
      readAnswer: onResultHandle,
    });
  }

  return { uploadFile };
}

function parseUploadResponse({ data }: { data: string }): UploadResult {
  const body = JSON.parse(data);
  const ossKey = body?.data?.ossKey;
  // Either an ossKey inside data or a url at the top level counts as success. For example, a body
  // with just url and title succeeds, with the title as filename and no ossKey.
  if (!ossKey && !body?.url) return { success: false, message: body?.message || '上传失败' };
  return { success: true, filename: body.data?.fileName || body.title, ossKey, url: body.url };
}
