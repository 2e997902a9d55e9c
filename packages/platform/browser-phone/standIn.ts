import type { PhoneCall, PhoneSettings, PhoneStart } from './types';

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

export const phoneSettings: Readonly<PhoneSettings> = settings;

/** Changes settings of the simulated phone. They are saved for this browser tab, so that they survive a reload. */
export function changePhoneSettings(changes: Partial<PhoneSettings>) {
  Object.assign(settings, changes);
  sessionStorage.setItem(settingsKey, JSON.stringify(settings));
}

export const phoneCalls: PhoneCall[] = [];

export function recordCall(module: string, operation: string, ...args: unknown[]) {
  if (!isProduction) phoneCalls.push({ module, operation, args });
}

let start = read<PhoneStart>(startKey);
if (start) sessionStorage.removeItem(startKey);

/** Returns the link or notification that started the app. All later calls return undefined. */
export function takeStart<Cause extends keyof PhoneStart>(cause: Cause): PhoneStart[Cause] {
  const value = start?.[cause];
  if (value !== undefined) start = undefined;
  return value;
}

export function restartWith(cause: PhoneStart) {
  sessionStorage.setItem(startKey, JSON.stringify(cause));
  location.reload();
}
