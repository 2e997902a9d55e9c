import { callVendorModule, callVendorModuleSilently, findVendorModule } from '../vendorModule';
import type { AnalyticsApi } from './types';

const name = 'Umeng';

export const analytics: AnalyticsApi = {
  umeng: {
    init: (appKey, platform) => callVendorModule(name, 'init', appKey, platform),
    logEnabled: enabled => callVendorModuleSilently(name, 'logEnabled', enabled),
    eventWithParameters: (key, parameters) => callVendorModuleSilently(name, 'eventWithParameters', key, parameters),
    eventWithLabel: (key, label) => callVendorModuleSilently(name, 'eventWithLabel', key, label),
    pageBegin: page => callVendorModuleSilently(name, 'pageBegin', page),
    pageEnd: page => callVendorModuleSilently(name, 'pageEnd', page),
    channel: () => callVendorModule<string>(name, 'channel').catch(() => ''),
  },
  callSensorsModule(operation, ...args) {
    const module = findVendorModule('Sensors');
    return module?.[operation]?.apply(module, args);
  },
};
