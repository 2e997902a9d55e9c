import { callSensors } from '@pelloq/platform/analytics';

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

const questions = [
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

type Sdk = Record<(typeof operations)[number], (...args: unknown[]) => void> &
  Record<(typeof questions)[number], (...args: unknown[]) => Promise<unknown>>;

/** The operations of the native module `Sensors`. A build without it does nothing and answers nothing. */
export const Sdk = Object.fromEntries([
  ...operations.map(name => [name, (...args: unknown[]) => void callSensors(name, ...args)]),
  ...questions.map(name => [name, async (...args: unknown[]) => ask(name, args)]),
]) as Sdk;

async function ask(name: string, args: unknown[]) {
  try {
    return await callSensors(name, ...args);
  } catch {
    return undefined;
  }
}
