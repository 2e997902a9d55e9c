export { Device } from './Device';
export { type DeviceSafetyInfo, getDeviceInfo, useDeviceInfo } from './deviceInfo';
export { getNetworkInfo, type NetworkInfo, useNetworkInfo } from './networkInfo';
