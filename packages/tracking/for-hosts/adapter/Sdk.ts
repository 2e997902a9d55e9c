/*
 * Builds an object of forwarding functions from two lists of names: `Sdk.track('x')` becomes
 * `callSensorsModule('track', 'x')`. Functions from the first list discard the result, and those
 * from the second return a promise of it.
 */
import { callSensorsModule } from '@pelloq/platform/analytics';

const operations = [
  'login',
  'logout',
  'profileSet',
  'profileSetOnce',
  'track',
  'trackTimerStart',
  'trackTimerEnd',
  'clearTrackTimer',
  'trackInstallation',
  'trackViewScreen',
  'profileIncrement',
  'profileAppend',
  'profileUnset',
  'profileDelete',
  'registerSuperProperties',
  'unregisterSuperProperty',
  'clearSuperProperties',
  'flush',
  'deleteAll',
  'identify',
  'trackTimerPause',
  'trackTimerResume',
  'profilePushId',
  'profileUnsetPushId',
  'resetAnonymousId',
  'setServerUrl',
  'itemSet',
  'itemDelete',
  'setFlushNetworkPolicy',
  'trackAppInstall',
  'setSessionIntervalTime',
  'enableNetworkRequest',
  'enableDataCollect',
  'setHttpHeader',
  'setUrl',
  'setDispatch',
] as const;

const queries = [
  'getDistinctIdPromise',
  'getAnonymousIdPromise',
  'getSuperPropertiesPromise',
  'getPresetPropertiesPromise',
  'getLoginIdPromise',
  'isAutoTrackEnabledPromise',
  'isVisualizedAutoTrackEnabledPromise',
  'isHeatMapEnabledPromise',
  'getSessionIntervalTimePromise',
  'isNetworkRequestEnablePromise',
] as const;

/**
 * Derived from the lists, so a name added to one of them gets both its function and its type. This
 * needs their `as const`; without it, the names would widen to `string`.
 */
type Sdk = Record<(typeof operations)[number], (...args: unknown[]) => void> &
  Record<(typeof queries)[number], (...args: unknown[]) => Promise<unknown>>;

/** Methods of the native module `Sensors`. They do nothing and return undefined in builds without the module. */
export const Sdk = Object.fromEntries([
  ...operations.map(name => [name, (...args: unknown[]) => void callSensorsModule(name, ...args)]),
  ...queries.map(name => [name, async (...args: unknown[]) => query(name, args)]),
]) as Sdk;

async function query(name: string, args: unknown[]) {
  try {
    // The `await` is needed: without it, a rejected promise would leave the `try` and reach the
    // caller instead of becoming undefined.
    return await callSensorsModule(name, ...args);
  } catch {
    return undefined;
  }
}
