import { decodePath, exists } from '@pelloq/platform/files';
import { getOS } from '@pelloq/platform/system';

export { decodePath } from '@pelloq/platform/files';
export { getCompressFilePath, getFullFilePath } from './localForms';
export { safeFileName } from './safeFileName';

/** The last segment of a path or address, without its query, in lower case. */
export function getFileName(path?: string) {
  const name = path?.split('?')[0].split('/').pop() ?? '';
  return name.toLowerCase().replace(/_$/, '');
}

/** The text after the last dot; a name without a dot counts whole. */
export const getFileExtension = (path?: string) => getFileName(path).split('.').pop() ?? '';

/** The form of a local path under which its file exists, if it does. */
export async function getFileAbsolutePath(path?: string): Promise<string | undefined> {
  if (!path) return undefined;
  const local = toLocalPath(path);
  if (await isThere(local)) return local;
  const decoded = decodePath(local);
  return decoded !== local && (await isThere(decoded)) ? decoded : undefined;
}

function toLocalPath(path: string) {
  if (getOS() === 'ios') return path.replace(/^file:\/\//, '');
  return path.includes('content://') || path.includes('file://') ? path : `file://${path}`;
}

const isThere = (path: string) => exists(path).catch(() => false);
