/*
 * Connects the browser's file table with blobs and object URLs. Reading and writing convert paths
 * to their plain form first, so that different spellings of a path reach the same entry. Each file
 * has at most one cached object URL, which a write revokes.
 */
import { browserFileStore } from './browserFileStore';
import { getMimeType } from './mimeTypes';
import { getParentDirectory, toPlainPath } from './paths';

/** Object URLs by file path. */
const addresses = new Map<string, string>();

export async function readFileAsBlob(path: string) {
  const file = await browserFileStore.read(toPlainPath(path));
  // Directories have no content and fail here too, whereas an empty file still has a blob.
  if (!file?.content) throw new Error(`No such file: ${path}`);
  return file.content;
}

export async function writeBlobToFile(path: string, content: Blob) {
  const plain = toPlainPath(path);
  await makeDirectories(getParentDirectory(plain));
  await browserFileStore.write(plain, { content, lastModified: Date.now() });
  // The old URL would keep showing the previous content.
  revokeFileObjectUrl(plain);
}

export async function makeDirectories(plain: string) {
  // Ends at the root or at the first existing entry, whose parents are taken to exist. If "/a"
  // exists, "/a/b/c" adds "/a/b" and then "/a/b/c".
  if (!plain || (await browserFileStore.read(plain))) return;
  await makeDirectories(getParentDirectory(plain));
  await browserFileStore.write(plain, { lastModified: Date.now() });
}

export const getCachedObjectUrl = (path: string) => addresses.get(toPlainPath(path));

export async function createFileObjectUrl(path: string) {
  const content = await readFileAsBlob(path);
  const plain = toPlainPath(path);
  // Looked up only after the read: no `await` follows, so simultaneous calls get the same URL.
  const known = addresses.get(plain);
  if (known) return known;
  // Use the type from the file name, never from a server: an HTML page at this URL could read everything that the app
  // stores.
  const type = getMimeType(plain).replace(/^text.*/, '$&;charset=utf-8');
  const address = URL.createObjectURL(content.slice(0, content.size, type));
  addresses.set(plain, address);
  return address;
}

/**
 * Needs a plain path, because the map's keys are plain.
 */
export function revokeFileObjectUrl(plain: string) {
  const address = addresses.get(plain);
  if (address) URL.revokeObjectURL(address);
  addresses.delete(plain);
}

export function readBlobAs(content: Blob, form: 'text'): Promise<string>;
export function readBlobAs(content: Blob, form: 'dataURL'): Promise<string>;
export function readBlobAs(content: Blob, form: 'bytes'): Promise<ArrayBuffer>;
export function readBlobAs(content: Blob, form: 'text' | 'dataURL' | 'bytes') {
  return new Promise<FileReader['result']>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result);
    reader.onerror = () => reject(reader.error);
    if (form === 'text') reader.readAsText(content);
    else if (form === 'dataURL') reader.readAsDataURL(content);
    else reader.readAsArrayBuffer(content);
  });
}
