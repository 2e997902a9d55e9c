import { umeng } from '@pelloq/platform/analytics';
import { getProfile } from '@pelloq/platform/device';
import { appVersion, getOS, osVersion, windowSize } from '@pelloq/platform/system';

/** Device and app information included in every event. Read once, when tracking starts. */
export const DeviceProperties = {
  properties: {} as Record<string, string>,

  async init() {
    const { appId, appName, brand, manufacturer, model } = getProfile();
    const { width, height } = windowSize();
    DeviceProperties.properties = {
      appId,
      brand,
      model,
      platform: getOS(),
      osVersion: osVersion(),
      appName,
      appVersion: appVersion(),
      screenHeight: String(height),
      screenWidth: String(width),
      channel: await umeng.channel(),
      manufacturer,
    };
  },

  getProperties: () => DeviceProperties.properties,
};
