import { decodePath, exists } from '@pelloq/platform/files';
import { getOS } from '@pelloq/platform/system';

export { decodePath } from '@pelloq/platform/files';
export { getCompressFilePath, getFullFilePath } from './localForms';
export { sanitizeFileName } from './sanitizeFileName';

/** Returns the last segment of a path or URL in lower case, without the query string. */
export function getFileName(path?: string) {
  const name = path?.split('?')[0].split('/').pop() ?? '';
  return name.toLowerCase().replace(/_$/, '');
}

/** Returns the file extension without its dot. Returns the whole name if it has no dot. */
export const getFileExtension = (path?: string) => getFileName(path).split('.').pop() ?? '';

/**
 * Finds the file for a local path, which may be percent-encoded or lack the prefix "file://". Returns undefined if
 * there is no such file.
 */
export async function getFileAbsolutePath(path?: string): Promise<string | undefined> {
  if (!path) return undefined;
  const local = toLocalPath(path);
  if (await fileExists(local)) return local;
  const decoded = decodePath(local);
  return decoded !== local && (await fileExists(decoded)) ? decoded : undefined;
}

function toLocalPath(path: string) {
  if (getOS() === 'ios') return path.replace(/^file:\/\//, '');
  return path.includes('content://') || path.includes('file://') ? path : `file://${path}`;
}

const fileExists = (path: string) => exists(path).catch(() => false);
