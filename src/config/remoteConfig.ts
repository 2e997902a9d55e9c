import type { KelbrinCommonConfig } from '@pelloq/application';
import { useHttpClient } from '@pelloq/http/useHttpClient';
import { createTypeCheckingJsonParser, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { getAppLifecycleState, onAppLifecycleChange } from '@pelloq/platform/system';
import { useEffect, useEffectEvent } from 'react';
import { AppURL } from '../constants';

type ConfigEntries = Record<string, { value: string } | undefined>;
type ConfigResponse = { success?: boolean; data?: ConfigEntries };

const key = 'kelbrin-common-config';

const defaultConfig = JSON.stringify({
  vipRenewal: { name: '', url: '' },
  vipService: [],
  workBench_v1: [],
  swap_contact: 1,
  homeBottomBar: [],
  mimeMenu_v1: [],
  mineOrder: [],
  mineAllOrderUrl: null,
  memberCenter: { incrementServiceIntro: '', memberHighVersionIntro: '' },
  agreement: { service: '', privacy: '', bexmontService: '' },
  IOSPaySwitch: {},
  customer_service: { userLevelUrl: '', htmlUrl: '', appKey: '', templateId: '' },
  tenderManagerTabs: null,
  mimeSystemMenu: [],
  mimeCommonMenu: [],
  mineOrderV2: [],
  authAgreement: 0,
} satisfies KelbrinCommonConfig);

/** Parses the configuration. The example lists the fields that this app reads. */
const readConfig = createTypeCheckingJsonParser<KelbrinCommonConfig>({
  agreement: { service: '', privacy: '', bexmontService: '' },
  authAgreement: 0,
  memberCenter: {},
  moncTabOptions: [{ value: '', label: '' }],
  solvatorService: {},
});

/**
 * Returns a function that loads the latest configuration and stores it. Components that read the stored configuration
 * re-render.
 */
export function useReloadRemoteConfig() {
  const request = useHttpClient<ConfigResponse>({ name: 'kelbrin', url: AppURL.KELBRIN.PROJECT_CONFIG });
  return () => {
    request()
      .then(({ data }) => {
        if (data.success === true) KeyValueStorage.setItem(key, JSON.stringify(parseEntries(data.data ?? {})));
      })
      .catch(() => {});
  };
}

/**
 * Returns the stored configuration. With `fetch` it is reloaded on mount and each time the app returns to the
 * foreground.
 */
export function useRemoteConfig(fetch = false): KelbrinCommonConfig {
  const [config] = useKeyValue(key, defaultConfig, readConfig);
  const refresh = useEffectEvent(useReloadRemoteConfig());

  useEffect(() => {
    if (!fetch) return;
    refresh();
    let state = getAppLifecycleState();
    const stop = onAppLifecycleChange(next => {
      if (next === 'active' && state !== 'active') refresh();
      state = next;
    });
    return stop;
  }, [fetch]);

  return config ?? {};
}

/** Returns the stored configuration outside of React components, or undefined when none has been loaded yet. */
export const getStoredRemoteConfig = () => readConfig(KeyValueStorage.getItem(key));

function parseEntries(entries: ConfigEntries): KelbrinCommonConfig {
  return Object.fromEntries(Object.entries(entries).map(([name, entry]) => [name, entry && JSON.parse(entry.value)]));
}
