/*
 * Gathers platform values into one shared record of strings. Wait for `init` before calling
 * `getProperties`, which returns an empty record until then.
 */
import { umeng } from '@pelloq/platform/analytics';
import { getDeviceProfile } from '@pelloq/platform/device';
import { getAppVersion, getOS, getOsVersion, getWindowSize } from '@pelloq/platform/system';

/** Device and app information included in every event. Read once, when tracking starts. */
export const DeviceProperties = {
  properties: {} as Record<string, string>,

  async init() {
    const { appId, appName, brand, manufacturer, model } = getDeviceProfile();
    const { width, height } = getWindowSize();
    // Assigned only after the channel has arrived, so readers never see a half-filled record. If
    // that call fails, the old record stays.
    DeviceProperties.properties = {
      appId,
      brand,
      model,
      platform: getOS(),
      osVersion: getOsVersion(),
      appName,
      appVersion: getAppVersion(),
      screenHeight: String(height),
      screenWidth: String(width),
      channel: await umeng.channel(),
      manufacturer,
    };
  },

  getProperties: () => DeviceProperties.properties,
};
