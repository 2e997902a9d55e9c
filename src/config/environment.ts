/*
 * Builds the app's configuration from the stored environment name and the settings compiled into
 * the build. The name is mapped to a deployment, whose settings are then completed with platform,
 * version and flags. Components read the result through useConfig and other code through
 * getConfig; both end in currentConfig, so they share the same objects.
 */
import type { AppConfig } from '@pelloq/application';
import { KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { getAppVersion, getOS } from '@pelloq/platform/system';
import { BuildFlags, type Deployment, getDeploymentSettings } from './settings';

export const KeyRuntimeEnvironment = 'runtime-environment';

const defaultEnvironment = 'development';

/**
 * Any other name, including "development" and an unknown stored one, means "qa".
 */
export function getDeploymentForEnvironment(environment: string): Deployment {
  if (environment === 'production') return 'production';
  return environment === 'prd-test' ? 'stg' : 'qa';
}

function configFor(environment: string, production: boolean, reportedVersion: string): AppConfig {
  const settings = getDeploymentSettings(getDeploymentForEnvironment(environment));
  // If the platform reports "unknown" and the settings say "1", both version fields become "1".
  const version = reportedVersion === 'unknown' ? settings.version : reportedVersion;
  return {
    ...settings,
    ludmer: { ...settings.ludmer, platform: getOS(), version },
    env: environment,
    production,
    version,
  };
}

/**
 * Keeps one object per environment, so repeated renders get the same reference and effects that
 * depend on it don't run again.
 */
const configs = new Map<string, AppConfig>();

function currentConfig(stored: string | undefined): AppConfig {
  // A production build ignores the stored name; otherwise a missing or empty one means
  // "development".
  const environment = BuildFlags.production ? 'production' : stored || defaultEnvironment;
  let config = configs.get(environment);
  if (!config) {
    config = configFor(environment, BuildFlags.production, getAppVersion());
    configs.set(environment, config);
  }
  return config;
}

/** Name of the stored server environment and a function that changes it. */
export const useRuntimeEnvironment = () => useKeyValue(KeyRuntimeEnvironment, '');

export function useConfig(): AppConfig {
  const [environment] = useRuntimeEnvironment();
  return currentConfig(environment);
}

/** Returns the current configuration, for use outside of React components. */
export const getConfig = () => currentConfig(KeyValueStorage.getItem(KeyRuntimeEnvironment));

export function useCross() {
  // This is the stored name as it is, without the rules of currentConfig.
  const [runtime] = useRuntimeEnvironment();
  return { platform: getOS(), runtime };
}
