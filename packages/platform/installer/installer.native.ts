import { Platform } from 'react-native';
import { openDocument } from '../documents';
import type { Installer } from './types';

export const installer: Installer = {
  async installPackage(path) {
    if (Platform.OS !== 'android') throw new Error('This system installs no packages');
    await openDocument(path);
  },
};
