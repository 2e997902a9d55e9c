import { isJailBroken, isSimulator, ping, resolveDomain } from '@pelloq/platform/device';
import { installPackage } from '@pelloq/platform/installer';

export const Device = {
  /** Hands a downloaded package to the system installer. */
  installApp: installPackage,
  ping,
  domainResolutionIP: resolveDomain,
  isJailBreak: isJailBroken,
  isSimulator,
};
