import { cacheDirectory, downloadFile, exists } from '@pelloq/platform/files';
import { md5 } from 'js-md5';

type DownloadOptions = {
  /** Tells the ending when the address doesn't. */
  fileName?: string;
  /** Whether an earlier copy will do. */
  useCache?: boolean;
};

export const DOWNLOAD_DIR = `${cacheDirectory()}/file_viewer/download`;

export const isRemote = (path: string) => /^https?:\/\//.test(path);

/** The path of a local copy of a remote file. */
export async function download(address: string, { fileName, useCache = true }: DownloadOptions = {}) {
  const path = `${DOWNLOAD_DIR}/${md5(address)}${endingOf(fileName ?? address.slice(address.lastIndexOf('/') + 1))}`;
  if (useCache && (await exists(path))) return path;
  await downloadFile(address, path).catch(cause => {
    throw new Error('文件下载失败', { cause });
  });
  return path;
}

/** "report.pdf?v=1.2" and "download?file=report.pdf" are both PDF documents. */
export function endingOf(name: string) {
  const endings = [name.split(/[?#]/)[0], name].map(text => text.match(/.(\.\w+)$/)?.[1]);
  return endings.find(ending => ending !== undefined) ?? '';
}
