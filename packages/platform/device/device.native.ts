/*
 * Answers questions about the phone from values that Expo's modules provide, and hands pings and
 * name resolution to the native module `Device`. Missing profile values become empty strings.
 */
import { applicationId, applicationName } from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { getIpAddressAsync } from 'expo-network';
import { callNativeModule } from '../nativeModule';
import type { Device } from './types';

export const device: Device = {
  getDeviceProfile: () => ({
    appId: applicationId ?? '',
    appName: applicationName ?? '',
    brand: ExpoDevice.brand ?? '',
    manufacturer: ExpoDevice.manufacturer ?? '',
    model: ExpoDevice.modelName ?? '',
  }),
  // An unknown list of architectures counts as no 64-bit support. For example, "arm64-v8a" matches
  // and "armeabi-v7a" doesn't.
  supports64Bit: () => (ExpoDevice.supportedCpuArchitectures ?? []).some(name => name.includes('64')),
  isJailBroken: () => ExpoDevice.isRootedExperimentalAsync(),
  isSimulator: async () => !ExpoDevice.isDevice,
  ping: domain => callNativeModule('Device', 'ping', domain),
  resolveDomain: domain => callNativeModule('Device', 'domainResolutionIP', domain),
  getIpAddress: getIpAddressAsync,
};
