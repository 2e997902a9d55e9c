/*
 * Finds out whether the phone is rooted or jailbroken and whether it is a simulator, either once
 * as a promise or as component state.
 */
import { useEffect, useState } from 'react';
import { Device } from './Device';

export type DeviceSafetyInfo = {
  /** Whether the phone is rooted or jailbroken. */
  jailBreak: boolean;
  simulator: boolean;
};

export async function getDeviceInfo(): Promise<DeviceSafetyInfo> {
  return { jailBreak: await Device.isJailBreak(), simulator: await Device.isSimulator() };
}

/**
 * Both flags are false until both checks have finished, and stay false if either fails, so false
 * can also mean unknown.
 */
export function useDeviceInfo() {
  const [info, setInfo] = useState<DeviceSafetyInfo>({ jailBreak: false, simulator: false });

  useEffect(() => {
    getDeviceInfo().then(setInfo, () => {});
  }, []);

  return info;
}
