export type DeviceProfile = {
  /** Bundle id of the app. */
  appId: string;
  appName: string;
  brand: string;
  manufacturer: string;
  model: string;
};

export type Device = {
  getProfile(): DeviceProfile;
  supports64Bit(): boolean;
  isJailBroken(): Promise<boolean>;
  isSimulator(): Promise<boolean>;
  /** Time to a domain and back, in milliseconds; rejects when it can't be measured. */
  ping(domain: string): Promise<string>;
  /** Address that a domain resolves to; rejects when it can't be asked for. */
  resolveDomain(domain: string): Promise<string>;
  /** The address that the device has on its network now. Phones tell it for Wi-Fi alone, and else give "0.0.0.0". */
  getIpAddress(): Promise<string>;
};
