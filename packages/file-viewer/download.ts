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

/** The ending of a document, neither that of a number nor of the program that sends it. */
const documentName = /.\.(?!(do|action|php|jsp|as[hp]x?)$)(?=\w*[a-z])\w+$/i;

/** "report.pdf?v=1.2" and "download?file=report.pdf" both name a PDF document, "download?id=12" names none. */
export function fileNameOf(address: string) {
  const [path] = address.split(/[?#]/);
  const pieces = address.slice(path.lastIndexOf('/') + 1).split(/[/?#&=]/);
  return pieces.find(piece => documentName.test(piece));
}
