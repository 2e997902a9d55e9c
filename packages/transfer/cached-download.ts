import {
  cacheDirectory,
  type DownloadOptions,
  deleteFile,
  downloadFile,
  downloadInto,
  exists,
  listDirectory,
} from '@pelloq/platform/files';
import { md5 } from 'js-md5';
import { safeFileName } from './file-path';

export type CachedDownload = DownloadOptions & {
  url: string;
  /** The name that the copy gets; without one, the phone finds it as it fetches the file. */
  name?: string;
  /** Below the cache directory. A user's file lies in one of the `userFolders`. */
  folder?: string;
  /** Keeps an earlier copy instead of fetching the file again. */
  reuse?: boolean;
};

const userFolders = ['files', 'file_viewer', 'fss', 'gallery'];

/** Removes what a user has downloaded. */
export async function forgetDownloads() {
  await Promise.all(userFolders.map(folder => deleteFile(`${cacheDirectory()}/${folder}`)));
}

/**
 * Fetches a file into the cache and gives its path. Each address has a folder of its own there, so that two files of
 * the same name don't take each other's place.
 */
export async function downloadToCache({ url, name, folder, reuse = false, ...options }: CachedDownload) {
  const home = [cacheDirectory(), folder, md5(url)].filter(Boolean).join('/');
  if (!name) {
    const [known] = reuse && (await exists(home)) ? await listDirectory(home) : [];
    return known?.path ?? downloadInto(url, home, safeFileName, options);
  }
  const path = `${home}/${safeFileName(name)}`;
  if (!reuse || !(await exists(path))) await downloadFile(url, path, options);
  return path;
}
