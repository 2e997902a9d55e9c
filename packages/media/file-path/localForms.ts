/*
 * Adds or strips the `file:` scheme of local paths; stripping happens only on Android.
 */
import { getOS } from '@pelloq/platform/system';

export const getCompressFilePath = (path: string) => (getOS() === 'android' ? path.replace('file:/', '') : path);

export const getFullFilePath = (path: string) => (path.startsWith('file:') ? path : `file://${path}`);
