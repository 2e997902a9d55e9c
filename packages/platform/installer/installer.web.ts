import { phoneSettings, recordCall } from '../browser-phone';
import type { Installer } from './types';

export const installer: Installer = {
  async installPackage(path) {
    if (phoneSettings.os !== 'android') throw new Error('This system installs no packages');
    recordCall('installer', 'installPackage', path);
  },
};
