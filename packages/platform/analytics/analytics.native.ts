/*
 * Forwards analytics calls to two native modules. Those for Umeng go through shared helpers by
 * module and method name, and only init and channel hand a promise back to the caller. Sensors is
 * looked up anew on each call.
 */
import { callNativeModule, callNativeModuleSilently, findNativeModule } from '../nativeModule';
import type { AnalyticsApi } from './types';

const name = 'Umeng';

export const analytics: AnalyticsApi = {
  umeng: {
    init: (appKey, platform) => callNativeModule(name, 'init', appKey, platform),
    logEnabled: enabled => callNativeModuleSilently(name, 'logEnabled', enabled),
    eventWithParameters: (key, parameters) => callNativeModuleSilently(name, 'eventWithParameters', key, parameters),
    eventWithLabel: (key, label) => callNativeModuleSilently(name, 'eventWithLabel', key, label),
    pageBegin: page => callNativeModuleSilently(name, 'pageBegin', page),
    pageEnd: page => callNativeModuleSilently(name, 'pageEnd', page),
    channel: () => callNativeModule<string>(name, 'channel').catch(() => ''),
  },
  callSensorsModule(operation, ...args) {
    const module = findNativeModule('Sensors');
    // A missing module or method ends the chain with undefined. apply passes the module as this to
    // the method.
    return module?.[operation]?.apply(module, args);
  },
};
