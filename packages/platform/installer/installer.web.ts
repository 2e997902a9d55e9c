import { phoneSettings, recordNativeCall } from '../browser-phone';
import type { InstallerApi } from './types';

export const installer: InstallerApi = {
  async installPackage(path) {
    if (phoneSettings.os !== 'android') throw new Error('This system installs no packages');
    recordNativeCall('installer', 'installPackage', path);
  },
};
