import { recordCall } from '../browser-phone';
import type { Analytics } from './types';

const record = (operation: string, ...args: unknown[]) => recordCall('umeng', operation, ...args);

export const analytics: Analytics = {
  umeng: {
    init: async (appKey, platform) => record('init', appKey, platform),
    logEnabled: enabled => record('logEnabled', enabled),
    eventWithParameters: (key, parameters) => record('eventWithParameters', key, parameters),
    eventWithLabel: (key, label) => record('eventWithLabel', key, label),
    pageBegin: page => record('pageBegin', page),
    pageEnd: page => record('pageEnd', page),
    channel: async () => '',
  },
  callSensors: (operation, ...args) => recordCall('sensors', operation, ...args),
};
