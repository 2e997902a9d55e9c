import { isJailBroken, isSimulator, ping, resolveDomain } from '@pelloq/platform/device';
import { installPackage } from '@pelloq/platform/installer';

export const Device = {
  /** Opens a downloaded app package (APK) in the system's installer. */
  installApp: installPackage,
  ping,
  domainResolutionIP: resolveDomain,
  isJailBreak: isJailBroken,
  isSimulator,
};
