/*
 * Hands a package file to the document opener on Android and rejects on other systems beforehand.
 */
import { Platform } from 'react-native';
import { openDocument } from '../documents';
import type { InstallerApi } from './types';

export const installer: InstallerApi = {
  async installPackage(path) {
    if (Platform.OS !== 'android') throw new Error('This system installs no packages');
    await openDocument(path);
  },
};
