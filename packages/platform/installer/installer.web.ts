/*
 * Only records the request to install a package, and rejects unless the simulated phone runs
 * Android.
 */
import { recordNativeCall, simulatedPhoneSettings } from '../browser-phone';
import type { InstallerApi } from './types';

export const installer: InstallerApi = {
  async installPackage(path) {
    if (simulatedPhoneSettings.os !== 'android') throw new Error('This system installs no packages');
    recordNativeCall('installer', 'installPackage', path);
  },
};
