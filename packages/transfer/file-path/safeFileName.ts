import { decodePath } from '@pelloq/platform/files';

/** File systems allow 255 bytes. The rest is reserved for suffixes that a download adds. */
const maxBytes = 240;

/**
 * Makes a filename from a server or URL safe for saving: removes path separators, so that it can't point to another
 * folder, and shortens it to the length that file systems allow.
 */
export function safeFileName(name: string) {
  // Paths are decoded when they are used, so a "%" that survives here could still become a separator.
  const plain = decodePath(name).replace(/[/\\%]|\p{Surrogate}/gu, '');
  return shorten(plain.replace(/\.{2,}/g, '.').replace(/^\.+/, '')) || 'file';
}

const countBytes = (text: string) => encodeURIComponent(text).replace(/%../g, '.').length;

function shorten(name: string) {
  const extension = name.match(/\.\w{1,9}$/)?.[0] ?? '';
  // Cut first, because each character has at least one byte. Otherwise, the loop below could take very long.
  const stem = [...name.slice(0, name.length - extension.length)].slice(0, maxBytes);
  while (countBytes(stem.join('') + extension) > maxBytes) stem.pop();
  return stem.join('') + extension;
}
