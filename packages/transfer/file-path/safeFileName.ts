import { decodePath } from '@pelloq/platform/files';

/** A file system takes 255 bytes, some of which a download adds. */
const mostBytes = 240;

/**
 * A name from a server or an address, without anything that could lead out of the folder it is stored in, and as long as
 * a phone can store it.
 */
export function safeFileName(name: string) {
  // Paths are decoded when they are used, so a "%" that survives here could still become a separator.
  const plain = decodePath(name).replace(/[/\\%]|\p{Surrogate}/gu, '');
  return shorten(plain.replace(/\.{2,}/g, '.').replace(/^\.+/, '')) || 'file';
}

const bytesOf = (text: string) => encodeURIComponent(text).replace(/%../g, '.').length;

function shorten(name: string) {
  const ending = name.match(/\.\w{1,9}$/)?.[0] ?? '';
  // Each letter takes a byte at least. Letter by letter, a hostile name would hold the app up.
  const stem = [...name.slice(0, name.length - ending.length)].slice(0, mostBytes);
  while (bytesOf(stem.join('') + ending) > mostBytes) stem.pop();
  return stem.join('') + ending;
}
