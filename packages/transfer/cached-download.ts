import {
  cacheDirectory,
  type DownloadOptions,
  deleteFile,
  downloadFile,
  downloadIntoDirectory,
  exists,
  listDirectory,
} from '@pelloq/platform/files';
import { md5 } from 'js-md5';
import { sanitizeFileName } from './file-path';

export type CachedDownload = DownloadOptions & {
  url: string;
  /** Name of the local copy. Defaults to the name in the response. */
  name?: string;
  /** Subfolder of the cache directory. Use one of the `userFolders` for files that must be deleted on sign-out. */
  folder?: string;
  /** Whether to return an existing copy instead of downloading the file again. */
  reuse?: boolean;
};

const userFolders = ['files', 'file_viewer', 'fss', 'gallery'];

/** Deletes all files that the user has downloaded. */
export async function deleteDownloads() {
  await Promise.all(userFolders.map(folder => deleteFile(`${cacheDirectory()}/${folder}`)));
}

/**
 * Downloads a file into the cache and returns its path. Each URL has its own folder, so that files with the same name
 * don't overwrite each other.
 */
export async function downloadToCache({ url, name, folder, reuse = false, ...options }: CachedDownload) {
  const directory = [cacheDirectory(), folder, md5(url)].filter(Boolean).join('/');
  if (!name) {
    const [existing] = reuse && (await exists(directory)) ? await listDirectory(directory) : [];
    return existing?.path ?? downloadIntoDirectory(url, directory, sanitizeFileName, options);
  }
  const path = `${directory}/${sanitizeFileName(name)}`;
  if (!reuse || !(await exists(path))) await downloadFile(url, path, options);
  return path;
}
