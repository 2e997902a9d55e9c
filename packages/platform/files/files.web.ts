import { md5 } from 'js-md5';
import { toHex } from '../toHex';
import { addressOf, dataOf, forgetAddress, makeAddress, makeDirectories, readBlob, writeBlob } from './blobs';
import { download } from './download';
import { fileTable, type StoredFile } from './fileTable';
import { nameOf, parentOf, toPlainPath } from './paths';
import type { FileEntry, Files } from './types';

const cacheDirectory = '/cache';

async function readStored(path: string) {
  const plain = toPlainPath(path);
  const stored = await fileTable.read(plain);
  // The cache directory always exists, even if no file has been written to it yet.
  return stored ?? (plain === cacheDirectory ? { lastModified: 0 } : undefined);
}

const toEntry = (plain: string, { content, lastModified }: StoredFile): FileEntry => ({
  path: `file://${plain}`,
  filename: nameOf(plain),
  type: content ? 'file' : 'directory',
  size: content?.size ?? 0,
  lastModified,
});

const isLocal = (path: string) => /^(file:\/\/)?\//.test(path);

export const files: Files = {
  cacheDirectory: () => `file://${cacheDirectory}`,

  exists: async path => (await readStored(path)) !== undefined,

  async getEntry(path) {
    const stored = await readStored(path);
    if (!stored) throw new Error(`No such file: ${path}`);
    return toEntry(toPlainPath(path), stored);
  },

  async listDirectory(path) {
    const stored = await readStored(path);
    if (!stored || stored.content) throw new Error(`No such directory: ${path}`);
    const plain = toPlainPath(path);
    const children = (await fileTable.pathsBelow(plain)).filter(below => parentOf(below) === plain);
    return Promise.all(children.map(files.getEntry));
  },

  readText: async path => dataOf(await readBlob(path), 'text'),

  async readBase64(path) {
    const url = await dataOf(await readBlob(path), 'dataURL');
    return url.slice(url.indexOf(',') + 1);
  },

  async digestFile(path, algorithm) {
    const bytes = await dataOf(await readBlob(path), 'bytes');
    if (algorithm === 'MD5') return md5(bytes);
    return toHex(new Uint8Array(await crypto.subtle.digest(algorithm, bytes)));
  },

  writeText: (path, text) => writeBlob(path, new Blob([text])),

  writeBase64: (path, base64) => writeBlob(path, new Blob([Uint8Array.from(atob(base64), char => char.charCodeAt(0))])),

  makeDirectory: path => makeDirectories(toPlainPath(path)),

  async moveFile(from, to) {
    await files.copyFile(from, to);
    await files.deleteFile(from);
  },

  copyFile: async (from, to) => writeBlob(to, await readBlob(from)),

  async deleteFile(path) {
    const plain = toPlainPath(path);
    const paths = [plain, ...(await fileTable.pathsBelow(plain))];
    await fileTable.delete(paths);
    paths.forEach(forgetAddress);
  },

  downloadFile: async (url, path, options = {}) => writeBlob(path, await download(url, options)),

  async downloadInto(url, directory, toName, options = {}) {
    const content = await download(url, options);
    await files.deleteFile(directory);
    const path = `${directory}/${toName(nameOf(new URL(url).pathname))}`;
    await writeBlob(path, content);
    return path;
  },

  async appendFile(form, field, { path, filename, mime }) {
    const content = await readBlob(path);
    form.append(field, mime ? content.slice(0, content.size, mime) : content, filename);
  },

  toLoadable: async path => (isLocal(path) ? makeAddress(path) : path),

  loadableNow: path => (isLocal(path) ? addressOf(path) : path),
};
