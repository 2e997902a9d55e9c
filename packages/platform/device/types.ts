export type DeviceProfile = {
  /** Bundle id of the app. */
  appId: string;
  appName: string;
  brand: string;
  manufacturer: string;
  model: string;
};

export type Device = {
  getDeviceProfile(): DeviceProfile;
  supports64Bit(): boolean;
  isJailBroken(): Promise<boolean>;
  isSimulator(): Promise<boolean>;
  /** Returns the round-trip time to a domain in milliseconds. Rejects if it can't be measured. */
  ping(domain: string): Promise<string>;
  /** Returns the IP address of a domain. Rejects if it can't be resolved. */
  resolveDomain(domain: string): Promise<string>;
  /** Returns the device's current IP address. Phones only know it on Wi-Fi and otherwise return "0.0.0.0". */
  getIpAddress(): Promise<string>;
};
