import { md5 } from 'js-md5';
import { toHex } from '../toHex';
import {
  createFileObjectUrl,
  getCachedObjectUrl,
  makeDirectories,
  readBlobAs,
  readFileAsBlob,
  revokeFileObjectUrl,
  writeBlobToFile,
} from './blobs';
import { browserFileStore, type StoredFile } from './browserFileStore';
import { download } from './download';
import { getFileName, getParentDirectory, toPlainPath } from './paths';
import type { FileEntry, FilesApi } from './types';

const cacheDirectory = '/cache';

async function readStored(path: string) {
  const plain = toPlainPath(path);
  const stored = await browserFileStore.read(plain);
  // The cache directory always exists, even if no file has been written to it yet.
  return stored ?? (plain === cacheDirectory ? { lastModified: 0 } : undefined);
}

/**
 * An empty file still has a Blob, which is truthy, so it stays a file of size 0. Only missing
 * `content` makes a directory.
 */
const toEntry = (plain: string, { content, lastModified }: StoredFile): FileEntry => ({
  path: `file://${plain}`,
  filename: getFileName(plain),
  type: content ? 'file' : 'directory',
  size: content?.size ?? 0,
  lastModified,
});

const isLocal = (path: string) => /^(file:\/\/)?\//.test(path);

export const files: FilesApi = {
  cacheDirectory: () => `file://${cacheDirectory}`,

  exists: async path => (await readStored(path)) !== undefined,

  async getFileEntry(path) {
    const stored = await readStored(path);
    if (!stored) throw new Error(`No such file: ${path}`);
    return toEntry(toPlainPath(path), stored);
  },

  async listDirectory(path) {
    const stored = await readStored(path);
    if (!stored || stored.content) throw new Error(`No such directory: ${path}`);
    const plain = toPlainPath(path);
    // Keeps direct children only: below "/cache", "/cache/a.txt" stays, while
    // "/cache/images/b.jpg" has the parent "/cache/images" and is dropped.
    const children = (await browserFileStore.pathsBelow(plain)).filter(below => getParentDirectory(below) === plain);
    return Promise.all(children.map(files.getFileEntry));
  },

  readTextFile: async path => readBlobAs(await readFileAsBlob(path), 'text'),

  async readFileAsBase64(path) {
    const url = await readBlobAs(await readFileAsBlob(path), 'dataURL');
    // A data URL such as "data:text/plain;base64,SGk=" has its content after the comma, here
    // "SGk=".
    return url.slice(url.indexOf(',') + 1);
  },

  async digestFile(path, algorithm) {
    const bytes = await readBlobAs(await readFileAsBlob(path), 'bytes');
    // Web Crypto offers no MD5, so a library computes that hash.
    if (algorithm === 'MD5') return md5(bytes);
    return toHex(new Uint8Array(await crypto.subtle.digest(algorithm, bytes)));
  },

  writeTextFile: (path, text) => writeBlobToFile(path, new Blob([text])),

  // `atob` returns one character per byte. Passing that string to the Blob directly would encode
  // characters above 127 as two bytes of UTF-8.
  writeBase64File: (path, base64) =>
    writeBlobToFile(path, new Blob([Uint8Array.from(atob(base64), char => char.charCodeAt(0))])),

  makeDirectory: path => makeDirectories(toPlainPath(path)),

  async moveFile(from, to) {
    // The source is deleted only after the copy succeeded, so a failed copy loses nothing.
    await files.copyFile(from, to);
    await files.deleteFile(from);
  },

  copyFile: async (from, to) => writeBlobToFile(to, await readFileAsBlob(from)),

  async deleteFile(path) {
    const plain = toPlainPath(path);
    const paths = [plain, ...(await browserFileStore.pathsBelow(plain))];
    await browserFileStore.delete(paths);
    paths.forEach(revokeFileObjectUrl);
  },

  downloadFile: async (url, path, options = {}) => writeBlobToFile(path, await download(url, options)),

  async downloadIntoDirectory(url, directory, toName, options = {}) {
    // Downloading comes before deleting, so the directory keeps its old content if the download
    // fails.
    const content = await download(url, options);
    await files.deleteFile(directory);
    // `pathname` leaves out the query but keeps percent-escapes: "/docs/my%20plan.pdf?v=2" passes
    // "my%20plan.pdf" to `toName`.
    const path = `${directory}/${toName(getFileName(new URL(url).pathname))}`;
    await writeBlobToFile(path, content);
    return path;
  },

  async appendFileToForm(form, field, { path, filename, mime }) {
    const content = await readFileAsBlob(path);
    // Slicing the whole Blob keeps its bytes and only sets another type.
    form.append(field, mime ? content.slice(0, content.size, mime) : content, filename);
  },

  getFileUrl: async path => (isLocal(path) ? createFileObjectUrl(path) : path),

  getFileUrlSync: path => (isLocal(path) ? getCachedObjectUrl(path) : path),
};
