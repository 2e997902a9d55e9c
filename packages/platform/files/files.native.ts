import { CryptoDigestAlgorithm, digest } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { toHex } from '../toHex';
import { mimeTypeOf } from './mimeTypes';
import { toPlainPath } from './paths';
import type { FileEntry, Files } from './types';

/** Encoded, because a "#" or "%" in a file's name would mean something else in an address. */
function toAddress(path: string) {
  if (/^(content|https?|data|asset):/.test(path)) return path;
  return `file://${toPlainPath(path).split('/').map(encodeURIComponent).join('/')}`;
}

function find(path: string) {
  const address = toAddress(path);
  const { exists, isDirectory } = Paths.info(address);
  if (!exists) return undefined;
  return isDirectory ? new Directory(address) : new File(address);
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
    const name = algorithm === 'MD5' ? CryptoDigestAlgorithm.MD5 : CryptoDigestAlgorithm.SHA256;
    return toHex(new Uint8Array(await digest(name, await new File(toAddress(path)).bytes())));
  },

  writeText: async (path, text) => clear(path).write(text),

  writeBase64: async (path, base64) => clear(path).write(base64, { encoding: 'base64' }),

  makeDirectory: async path => new Directory(toAddress(path)).create({ intermediates: true, idempotent: true }),

  moveFile: (from, to) => new File(toAddress(from)).move(clear(to)),

  copyFile: (from, to) => new File(toAddress(from)).copy(clear(to)),

  deleteFile: async path => find(path)?.delete(),

  async downloadFile(url, path, { headers, onProgress, signal } = {}) {
    const partial = clear(`${toPlainPath(path)}.part`);
    try {
      await File.downloadFileAsync(url, partial, {
        headers,
        signal,
        idempotent: true,
        onProgress: ({ bytesWritten, totalBytes }) =>
          onProgress?.({ received: bytesWritten, total: totalBytes > 0 ? totalBytes : undefined }),
      });
    } catch (error) {
      if (partial.exists) partial.delete();
      throw error;
    }
    await partial.move(clear(path));
  },

  async appendFile(form, field, { path, filename, mime = mimeTypeOf(filename) }) {
    // React Native reads the file itself, from a record that its own type of FormData doesn't know.
    form.append(field, { uri: toAddress(path), name: filename, type: mime } as unknown as Blob);
  },

  toLoadable: async path => toAddress(path),

  loadableNow: toAddress,
};
