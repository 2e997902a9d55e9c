import { decodePath } from '@pelloq/platform/files';

/** Maximum length of a filename in bytes. File systems allow 255, but a download adds suffixes to the name. */
const maxBytes = 240;

/**
 * Makes a filename from a server or URL safe for saving: removes path separators, so that it can't point to another
 * folder, and shortens it to the length that file systems allow.
 */
export function sanitizeFileName(name: string) {
  // Also removes "%", since paths are decoded when they are used, which could turn "%2F" into a path separator.
  const plain = decodePath(name).replace(/[/\\%]|\p{Surrogate}/gu, '');
  return shorten(plain.replace(/\.{2,}/g, '.').replace(/^\.+/, '')) || 'file';
}

const countBytes = (text: string) => encodeURIComponent(text).replace(/%../g, '.').length;

function shorten(name: string) {
  const extension = name.match(/\.\w{1,9}$/)?.[0] ?? '';
  // First shortens the name to `maxBytes` characters, since each character has at least one byte. Otherwise, the loop
  // could take very long.
  const stem = [...name.slice(0, name.length - extension.length)].slice(0, maxBytes);
  while (countBytes(stem.join('') + extension) > maxBytes) stem.pop();
  return stem.join('') + extension;
}
