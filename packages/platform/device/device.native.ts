import { applicationId, applicationName } from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { getIpAddressAsync } from 'expo-network';
import { callVendorModule } from '../vendorModule';
import type { Device } from './types';

export const device: Device = {
  getDeviceProfile: () => ({
    appId: applicationId ?? '',
    appName: applicationName ?? '',
    brand: ExpoDevice.brand ?? '',
    manufacturer: ExpoDevice.manufacturer ?? '',
    model: ExpoDevice.modelName ?? '',
  }),
  supports64Bit: () => (ExpoDevice.supportedCpuArchitectures ?? []).some(name => name.includes('64')),
  isJailBroken: () => ExpoDevice.isRootedExperimentalAsync(),
  isSimulator: async () => !ExpoDevice.isDevice,
  ping: domain => callVendorModule('Device', 'ping', domain),
  resolveDomain: domain => callVendorModule('Device', 'domainResolutionIP', domain),
  getIpAddress: getIpAddressAsync,
};
