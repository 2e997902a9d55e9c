import type { AppSettings } from '@pelloq/application';
import { pageOrigin } from '@pelloq/platform/system';

export type Deployment = 'qa' | 'stg' | 'production';

export const BuildFlags = { production: process.env.EXPO_PUBLIC_PRODUCTION !== 'false' };

const built: Partial<Record<Deployment, AppSettings>> = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS ?? '{}');

export const hasSettings = (deployment: Deployment) => deployment in built;

export function settingsOf(deployment: Deployment): AppSettings {
  const settings = built[deployment] ?? built.qa ?? built.production;
  if (!settings) throw new Error(`This build has no settings for "${deployment}".`);
  // The sandbox serves the built browser app itself, whatever port it listens on.
  const servedFrom = __DEV__ ? undefined : pageOrigin();
  return settings.origin ? withOrigin(settings, servedFrom ?? settings.origin) : settings;
}

function withOrigin<Value>(value: Value, origin: string): Value {
  if (typeof value === 'string') return (value.startsWith('/') ? origin + value : value) as Value;
  if (Array.isArray(value)) return value.map(entry => withOrigin(entry, origin)) as Value;
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, withOrigin(entry, origin)])) as Value;
}
