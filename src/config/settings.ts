/*
 * Holds the settings that were compiled into the build, by deployment, and hands them out with
 * complete URLs. The build variables are read once, when the module loads, so later changes to
 * them have no effect.
 */
import type { AppSettings } from '@pelloq/application';
import { getPageOrigin } from '@pelloq/platform/system';

export type Deployment = 'qa' | 'stg' | 'production';

/**
 * Only the exact text "false" turns this off; a build without the variable counts as production.
 */
export const BuildFlags = { production: process.env.EXPO_PUBLIC_PRODUCTION !== 'false' };

const buildSettings: Partial<Record<Deployment, AppSettings>> = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS ?? '{}');

export const hasDeploymentSettings = (deployment: Deployment) => deployment in buildSettings;

export function getDeploymentSettings(deployment: Deployment): AppSettings {
  // A build with only "production" settings uses them for "stg" as well. The error is left for
  // builds that have neither fallback.
  const settings = buildSettings[deployment] ?? buildSettings.qa ?? buildSettings.production;
  if (!settings) throw new Error(`This build has no settings for "${deployment}".`);
  // The built browser app uses the origin that it was loaded from, because the local mock server can run on any port.
  const currentOrigin = __DEV__ ? undefined : getPageOrigin();
  return settings.origin ? addOrigin(settings, currentOrigin ?? settings.origin) : settings;
}

/**
 * Walks nested arrays and objects and returns a new structure, leaving the parsed settings
 * unchanged. "/api" gets the origin in front, while "api", numbers and null stay as they are.
 */
function addOrigin<Value>(value: Value, origin: string): Value {
  if (typeof value === 'string') return (value.startsWith('/') ? origin + value : value) as Value;
  if (Array.isArray(value)) return value.map(entry => addOrigin(entry, origin)) as Value;
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, addOrigin(entry, origin)])) as Value;
}
