/*
 * Records analytics calls with their arguments in a browser instead of sending them, under the
 * names umeng and sensors. Asking for the channel leaves no record.
 */
import { recordNativeCall } from '../browser-phone';
import type { AnalyticsApi } from './types';

const record = (operation: string, ...args: unknown[]) => recordNativeCall('umeng', operation, ...args);

export const analytics: AnalyticsApi = {
  umeng: {
    init: async (appKey, platform) => record('init', appKey, platform),
    logEnabled: enabled => record('logEnabled', enabled),
    eventWithParameters: (key, parameters) => record('eventWithParameters', key, parameters),
    eventWithLabel: (key, label) => record('eventWithLabel', key, label),
    pageBegin: page => record('pageBegin', page),
    pageEnd: page => record('pageEnd', page),
    channel: async () => '',
  },
  // Returns undefined, just as the native variant does when the module is missing.
  callSensorsModule: (operation, ...args) => recordNativeCall('sensors', operation, ...args),
};
