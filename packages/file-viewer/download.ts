import { downloadToCache } from '@pelloq/transfer/cached-download';

type DownloadOptions = {
  /** In place of the name that the address tells. */
  fileName?: string;
  /** Whether an earlier copy will do. */
  useCache?: boolean;
};

export const isRemote = (path: string) => /^https?:\/\//.test(path);

/** The path of a local copy of a remote file. */
export async function download(address: string, { fileName, useCache = true }: DownloadOptions = {}) {
  const name = fileName ?? fileNameOf(address);
  try {
    return await downloadToCache({ url: address, name, folder: 'file_viewer/download', reuse: useCache });
  } catch (cause) {
    throw new Error('文件下载失败', { cause });
  }
}

/** "report.pdf?v=1.2" and "download?file=report.pdf" both name a PDF document. */
export function fileNameOf(address: string) {
  const pieces = address.slice(address.lastIndexOf('/') + 1).split(/[?#&=]/);
  return pieces.find(piece => /.\.\w+$/.test(piece)) ?? pieces[0];
}
