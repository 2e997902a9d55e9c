import type { PhoneSettings, PhoneStartReason, RecordedNativeCall } from './types';

const isProduction = process.env.EXPO_PUBLIC_PRODUCTION !== 'false';

const settingsKey = 'phone-settings';
const startKey = 'phone-start';

const settings: PhoneSettings = {
  os: 'android',
  osVersion: undefined,
  wechatInstalled: true,
  notificationsEnabled: true,
  faceResult: 'passed',
  permissions: {},
  ...read<Partial<PhoneSettings>>(settingsKey),
};

function read<Value>(key: string): Value | undefined {
  if (isProduction) return undefined;
  const text = sessionStorage.getItem(key);
  return text === null ? undefined : JSON.parse(text);
}

export const simulatedPhoneSettings: Readonly<PhoneSettings> = settings;

/** Changes settings of the simulated phone. They are saved for this browser tab, so that they survive a reload. */
export function changeSimulatedPhoneSettings(changes: Partial<PhoneSettings>) {
  Object.assign(settings, changes);
  sessionStorage.setItem(settingsKey, JSON.stringify(settings));
}

export const recordedNativeCalls: RecordedNativeCall[] = [];

export function recordNativeCall(module: string, operation: string, ...args: unknown[]) {
  if (!isProduction) recordedNativeCalls.push({ module, operation, args });
}

let start = read<PhoneStartReason>(startKey);
if (start) sessionStorage.removeItem(startKey);

/** Returns the link or notification that started the app. All later calls return undefined. */
export function takeStartReason<Cause extends keyof PhoneStartReason>(cause: Cause): PhoneStartReason[Cause] {
  const value = start?.[cause];
  if (value !== undefined) start = undefined;
  return value;
}

export function simulateAppStart(cause: PhoneStartReason) {
  sessionStorage.setItem(startKey, JSON.stringify(cause));
  location.reload();
}
