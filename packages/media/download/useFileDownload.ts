/*
 * Downloads a remote file into the cache and then returns its path, saves it to the album or opens
 * it in the viewer. All three ways share downloadFile; the album and the viewer ask for the
 * storage permission first, so a refusal stops them before the download starts.
 */
import { type MediaKind, saveToAlbum } from '@pelloq/platform/album';
import { requestPermission } from '@pelloq/platform/permissions';
import { downloadToCache } from '@pelloq/transfer/cached-download';
import { getFileAbsolutePath, getFileName } from '@pelloq/transfer/file-path';

export type FileDownload = {
  fileUrl: string;
  /** Defaults to the last segment of the URL. */
  fileName?: string;
  /** Value of the "Authorization" header. */
  authorization?: string;
};

export type ImageDownload = FileDownload & { type?: MediaKind; albumName?: string };

const failureText = '文件下载失败';

async function downloadFile({ fileUrl, fileName, authorization }: FileDownload) {
  const headers = authorization ? { Authorization: authorization } : undefined;
  try {
    const path = await downloadToCache({
      url: fileUrl,
      name: fileName || getFileName(fileUrl),
      folder: 'files',
      headers,
    });
    // Keeps the path from the cache if the lookup of an absolute path yields null or undefined.
    return (await getFileAbsolutePath(path)) ?? path;
  } catch (cause) {
    throw new Error(failureText, { cause });
  }
}

async function requireStorage() {
  if ((await requestPermission('storage')) !== 'granted') throw new Error('未获取到您的储存权限');
}

/**
 * Without a name, or with an empty one, the file is named after the current time, so
 * downloadFile's fallback to the URL isn't reached from here. A refused permission keeps its own
 * message.
 */
async function downloadImage({ type = 'photo', albumName = 'pelloq', ...image }: ImageDownload) {
  await requireStorage();
  const path = await downloadFile({ ...image, fileName: image.fileName || `${Date.now()}.png` });
  return saveToAlbum(path, { type, albumName });
}

/**
 * Every failure, including a refused permission, is rethrown with the same general text; the
 * specific reason is only in `cause`.
 */
async function downloadAndOpenFile(file: FileDownload) {
  try {
    await requireStorage();
    const path = await downloadFile(file);
    // Imported on demand, so this module doesn't load the viewer until a file has been downloaded.
    const { open } = await import('@pelloq/file-viewer');
    await open({ path, title: file.fileName });
  } catch (cause) {
    throw new Error(failureText, { cause });
  }
}

/**
 * Created once for the module, so the hook returns the same object on each render and its
 * functions are stable as effect dependencies.
 */
const downloads = { downloadFile, downloadImage, downloadAndOpenFile };

export const useFileDownload = () => downloads;
