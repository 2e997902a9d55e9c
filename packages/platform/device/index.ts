import { device } from './device';

export type * from './types';

export const { getDeviceProfile, supports64Bit, isJailBroken, isSimulator, ping, resolveDomain, getIpAddress } = device;
