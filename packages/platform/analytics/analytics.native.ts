import { askVendor, findVendorModule, tellVendor } from '../vendorModule';
import type { Analytics } from './types';

const name = 'Umeng';

export const analytics: Analytics = {
  umeng: {
    init: (appKey, platform) => askVendor(name, 'init', appKey, platform),
    logEnabled: enabled => tellVendor(name, 'logEnabled', enabled),
    eventWithParameters: (key, parameters) => tellVendor(name, 'eventWithParameters', key, parameters),
    eventWithLabel: (key, label) => tellVendor(name, 'eventWithLabel', key, label),
    pageBegin: page => tellVendor(name, 'pageBegin', page),
    pageEnd: page => tellVendor(name, 'pageEnd', page),
    channel: () => askVendor<string>(name, 'channel').catch(() => ''),
  },
  callSensors(operation, ...args) {
    const module = findVendorModule('Sensors');
    return module?.[operation]?.apply(module, args);
  },
};
