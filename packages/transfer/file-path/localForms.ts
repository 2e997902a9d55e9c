import { getOS } from '@pelloq/platform/system';

export const getCompressFilePath = (path: string) => (getOS() === 'android' ? path.replace('file:/', '') : path);

/** Android names some files by "content://" addresses, which are complete as well. */
export const getFullFilePath = (path: string) => (/^(file|content):/.test(path) ? path : `file://${path}`);
