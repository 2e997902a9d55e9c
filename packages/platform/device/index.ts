import { device } from './device';

export type * from './types';

export const { getProfile, supports64Bit, isJailBroken, isSimulator, ping, resolveDomain, getIpAddress } = device;
