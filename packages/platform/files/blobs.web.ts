import { fileTable } from './fileTable';
import { mimeTypeOf } from './mimeTypes';
import { parentOf, toPlainPath } from './paths';

/** Object URLs by file path. */
const addresses = new Map<string, string>();

export async function readBlob(path: string) {
  const file = await fileTable.read(toPlainPath(path));
  if (!file?.content) throw new Error(`No such file: ${path}`);
  return file.content;
}

export async function writeBlob(path: string, content: Blob) {
  const plain = toPlainPath(path);
  await makeDirectories(parentOf(plain));
  await fileTable.write(plain, { content, lastModified: Date.now() });
  forgetAddress(plain);
}

export async function makeDirectories(plain: string) {
  if (!plain || (await fileTable.read(plain))) return;
  await makeDirectories(parentOf(plain));
  await fileTable.write(plain, { lastModified: Date.now() });
}

export const addressOf = (path: string) => addresses.get(toPlainPath(path));

export async function makeAddress(path: string) {
  const content = await readBlob(path);
  const plain = toPlainPath(path);
  const known = addresses.get(plain);
  if (known) return known;
  // Use the type from the file name, never from a server: an HTML page at this URL could read everything that the app
  // stores.
  const type = mimeTypeOf(plain).replace(/^text.*/, '$&;charset=utf-8');
  const address = URL.createObjectURL(content.slice(0, content.size, type));
  addresses.set(plain, address);
  return address;
}

export function forgetAddress(plain: string) {
  const address = addresses.get(plain);
  if (address) URL.revokeObjectURL(address);
  addresses.delete(plain);
}

export function dataOf(content: Blob, form: 'text'): Promise<string>;
export function dataOf(content: Blob, form: 'dataURL'): Promise<string>;
export function dataOf(content: Blob, form: 'bytes'): Promise<ArrayBuffer>;
export function dataOf(content: Blob, form: 'text' | 'dataURL' | 'bytes') {
  return new Promise<FileReader['result']>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result);
    reader.onerror = () => reject(reader.error);
    if (form === 'text') reader.readAsText(content);
    else if (form === 'dataURL') reader.readAsDataURL(content);
    else reader.readAsArrayBuffer(content);
  });
}
