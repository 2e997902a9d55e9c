import { CryptoDigestAlgorithm, digest } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { toHex } from '../toHex';
import { getMimeType } from './mimeTypes';
import { encodeUrl, toPlainPath } from './paths';
import type { DownloadOptions, FileEntry, FilesApi } from './types';

/** Converts a path to a URL. The path is encoded, because a "#" or "%" in a file name has another meaning in a URL. */
function toAddress(path: string) {
  if (/^(content|https?|data|asset):/.test(path)) return path;
  return `file://${toPlainPath(path).split('/').map(encodeURIComponent).join('/')}`;
}

function find(path: string) {
  const address = toAddress(path);
  return [new File(address), new Directory(address)].find(({ exists }) => exists);
}

function toEntry(found: File | Directory): FileEntry {
  const isFile = found instanceof File;
  return {
    path: /^file:/.test(found.uri) ? `file://${toPlainPath(found.uri)}` : found.uri,
    filename: found.name,
    type: isFile ? 'file' : 'directory',
    size: isFile ? found.size : 0,
    lastModified: (isFile ? found.lastModified : found.info().modificationTime) ?? 0,
  };
}

/** Prepares a path for writing: deletes an existing file and creates the parent directory. */
function prepareTarget(path: string) {
  const file = new File(toAddress(path));
  if (file.exists) file.delete();
  file.parentDirectory.create({ intermediates: true, idempotent: true });
  return file;
}

/** Counter that makes temporary names unique, for simultaneous downloads to the same path. */
let downloads = 0;

/**
 * Returns a promise that rejects when the download is aborted. On Android, the promise of the download itself sometimes
 * never settles in this case.
 */
const whenAborted = (signal?: AbortSignal) =>
  new Promise<never>((_, reject) => {
    const fail = () => reject(Object.assign(new Error('Download aborted'), { name: 'AbortError' }));
    signal?.addEventListener('abort', fail);
  });

type Download = (url: string, target: File | Directory, options?: DownloadOptions) => Promise<void>;

/**
 * Downloads a file. Leaves no partial file behind if the download fails. If the target is a directory, the system
 * chooses the file name.
 */
const download: Download = async (url, target, { headers, onProgress, signal } = {}) => {
  try {
    const task = File.createDownloadTask(encodeUrl(url), target, {
      headers,
      signal,
      // A background session would wait for days if the network connection is lost.
      sessionType: 'foreground',
      onProgress: ({ bytesWritten, totalBytes }) =>
        onProgress?.({ received: bytesWritten, total: totalBytes > 0 ? totalBytes : undefined }),
    });
    await Promise.race([task.downloadAsync(), whenAborted(signal)]);
  } catch (error) {
    if (target.exists) target.delete();
    throw error;
  }
};

export const files: FilesApi = {
  cacheDirectory: () => `file://${toPlainPath(Paths.cache.uri)}`,

  exists: async path => find(path) !== undefined,

  async getFileEntry(path) {
    const found = find(path);
    if (!found) throw new Error(`No such file: ${path}`);
    return toEntry(found);
  },

  listDirectory: async path => new Directory(toAddress(path)).list().map(toEntry),

  readTextFile: path => new File(toAddress(path)).text(),

  readFileAsBase64: path => new File(toAddress(path)).base64(),

  async digestFile(path, algorithm) {
    const file = new File(toAddress(path));
    if (algorithm === 'SHA-256') {
      return toHex(new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, await file.bytes())));
    }
    // Reads a hash that is calculated natively in chunks, so that it works for files of any size.
    const { md5 } = file;
    if (!md5) throw new Error(`No such file: ${path}`);
    return md5;
  },

  writeTextFile: async (path, text) => prepareTarget(path).write(text),

  writeBase64File: async (path, base64) => prepareTarget(path).write(base64, { encoding: 'base64' }),

  makeDirectory: async path => new Directory(toAddress(path)).create({ intermediates: true, idempotent: true }),

  moveFile: (from, to) => new File(toAddress(from)).move(prepareTarget(to)),

  copyFile: (from, to) => new File(toAddress(from)).copy(prepareTarget(to)),

  deleteFile: async path => find(path)?.delete(),

  async downloadFile(url, path, options) {
    downloads += 1;
    const partial = prepareTarget(`${path}.part${downloads}`);
    await download(url, partial, options);
    partial.moveSync(prepareTarget(path));
  },

  async downloadIntoDirectory(url, directory, toName, options) {
    downloads += 1;
    const partial = new Directory(toAddress(`${directory}.part${downloads}`));
    partial.create({ intermediates: true, idempotent: true });
    await download(url, partial, options);
    const [file] = partial.list();
    find(directory)?.delete();
    const path = `${directory}/${toName(file.name)}`;
    file.moveSync(prepareTarget(path));
    partial.delete();
    return path;
  },

  async appendFileToForm(form, field, { path, filename, mime = getMimeType(filename) }) {
    // React Native percent-encodes the file name, but services don't decode it. The field name isn't encoded, so the
    // file name is appended to the field name instead.
    const named = `${field}"; filename="${filename.replace(/["\r\n]/g, encodeURIComponent)}`;
    // React Native accepts an object with a `uri` and reads the file itself, but its FormData type doesn't include
    // that.
    form.append(named, { uri: toAddress(path), type: mime } as unknown as Blob);
  },

  getFileUrl: async path => toAddress(path),

  getFileUrlSync: toAddress,
};
