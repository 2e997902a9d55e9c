import { CryptoDigestAlgorithm, digest } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { toHex } from '../toHex';
import { mimeTypeOf } from './mimeTypes';
import { encodeAddress, toPlainPath } from './paths';
import type { DownloadOptions, FileEntry, Files } from './types';

/** Encoded, because a "#" or "%" in a file's name would mean something else in an address. */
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

/** A place to write to: nothing lies there any more, and its directory exists. */
function clear(path: string) {
  const file = new File(toAddress(path));
  if (file.exists) file.delete();
  file.parentDirectory.create({ intermediates: true, idempotent: true });
  return file;
}

/** Tells apart what is fetched to the same place at a time. */
let downloads = 0;

/** Android gives no answer when a download is cancelled just as something arrives. */
const whenAborted = (signal?: AbortSignal) =>
  new Promise<never>((_, reject) => {
    const fail = () => reject(Object.assign(new Error('Download aborted'), { name: 'AbortError' }));
    signal?.addEventListener('abort', fail);
  });

type Download = (url: string, target: File | Directory, options?: DownloadOptions) => Promise<void>;

/** Leaves nothing behind unless all has arrived. The system names what comes into a directory. */
const download: Download = async (url, target, { headers, onProgress, signal } = {}) => {
  try {
    const task = File.createDownloadTask(encodeAddress(url), target, {
      headers,
      signal,
      // The other kind would wait for a lost network for days.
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

export const files: Files = {
  cacheDirectory: () => `file://${toPlainPath(Paths.cache.uri)}`,

  exists: async path => find(path) !== undefined,

  async getEntry(path) {
    const found = find(path);
    if (!found) throw new Error(`No such file: ${path}`);
    return toEntry(found);
  },

  listDirectory: async path => new Directory(toAddress(path)).list().map(toEntry),

  readText: path => new File(toAddress(path)).text(),

  readBase64: path => new File(toAddress(path)).base64(),

  async digestFile(path, algorithm) {
    const file = new File(toAddress(path));
    if (algorithm === 'SHA-256') {
      return toHex(new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, await file.bytes())));
    }
    // Read piece by piece, however large it is.
    const { md5 } = file;
    if (!md5) throw new Error(`No such file: ${path}`);
    return md5;
  },

  writeText: async (path, text) => clear(path).write(text),

  writeBase64: async (path, base64) => clear(path).write(base64, { encoding: 'base64' }),

  makeDirectory: async path => new Directory(toAddress(path)).create({ intermediates: true, idempotent: true }),

  moveFile: (from, to) => new File(toAddress(from)).move(clear(to)),

  copyFile: (from, to) => new File(toAddress(from)).copy(clear(to)),

  deleteFile: async path => find(path)?.delete(),

  async downloadFile(url, path, options) {
    downloads += 1;
    const partial = clear(`${path}.part${downloads}`);
    await download(url, partial, options);
    partial.moveSync(clear(path));
  },

  async downloadInto(url, directory, toName, options) {
    downloads += 1;
    const partial = new Directory(toAddress(`${directory}.part${downloads}`));
    partial.create({ intermediates: true, idempotent: true });
    await download(url, partial, options);
    const [file] = partial.list();
    find(directory)?.delete();
    const path = `${directory}/${toName(file.name)}`;
    file.moveSync(clear(path));
    partial.delete();
    return path;
  },

  async appendFile(form, field, { path, filename, mime = mimeTypeOf(filename) }) {
    // React Native encodes a file's own name, which no service turns back, but writes that of its field as it is.
    const named = `${field}"; filename="${filename.replace(/["\r\n]/g, encodeURIComponent)}`;
    // It reads the file itself, from a record that its own type of FormData doesn't know.
    form.append(named, { uri: toAddress(path), type: mime } as unknown as Blob);
  },

  toLoadable: async path => toAddress(path),

  loadableNow: toAddress,
};
