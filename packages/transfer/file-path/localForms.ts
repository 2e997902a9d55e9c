import { getOS } from '@pelloq/platform/system';

export const getCompressFilePath = (path: string) => (getOS() === 'android' ? path.replace('file:/', '') : path);

/** Adds "file://" to a local path unless it is already a URL. Android also uses "content://" URLs for files. */
export const getFullFilePath = (path: string) => (/^(file|content):/.test(path) ? path : `file://${path}`);
