import { downloadToCache } from '@pelloq/transfer/cached-download';

type DownloadOptions = {
  /** Name of the local copy. Defaults to the name in the URL. */
  fileName?: string;
  /** Whether a copy that was downloaded earlier can be used. */
  useCache?: boolean;
};

export const isRemoteUrl = (path: string) => /^https?:\/\//.test(path);

/** Downloads a file into the cache and returns its local path. */
export async function download(fileUrl: string, { fileName, useCache = true }: DownloadOptions = {}) {
  const name = fileName ?? getFileNameFromUrl(fileUrl);
  try {
    return await downloadToCache({ url: fileUrl, name, folder: 'file_viewer/download', reuse: useCache });
  } catch (cause) {
    throw new Error('文件下载失败', { cause });
  }
}

/**
 * Matches filenames with a document's extension, but not version numbers ("1.2") or server scripts ("download.php").
 */
const documentNamePattern = /.\.(?!(do|action|php|jsp|as[hp]x?)$)(?=\w*[a-z])\w+$/i;

/**
 * Finds the filename in a URL, such as "report.pdf" in "report.pdf?v=1.2" and "download?file=report.pdf". Returns
 * undefined if there is none, as in "download?id=12".
 */
export function getFileNameFromUrl(fileUrl: string) {
  const [path] = fileUrl.split(/[?#]/);
  const pieces = fileUrl.slice(path.lastIndexOf('/') + 1).split(/[/?#&=]/);
  return pieces.find(piece => documentNamePattern.test(piece));
}
