import { decodePath } from '@pelloq/platform/files';

/** A name from a server or an address, without anything that could lead out of the folder it is stored in. */
export function safeFileName(name: string) {
  // Paths are decoded when they are used, so a "%" that survives here could still become a separator.
  const plain = decodePath(name).replace(/[/\\%]/g, '');
  return plain.replace(/\.{2,}/g, '.').replace(/^\.+/, '') || 'file';
}
