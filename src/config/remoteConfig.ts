import { useHttpClient } from '@pelloq/http';
import { KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { getAppState, onAppStateChange } from '@pelloq/platform/system';
import { useEffect, useEffectEvent } from 'react';
import { AppURL } from '../constants';

type TabOption = { value: string | number; label: string };

/** What the platform's configuration service decides for the app: page addresses, tab lists, switches. */
export type KelbrinCommonConfig = {
  agreement?: { service?: string; privacy?: string; bexmontService?: string };
  authAgreement?: number;
  memberCenter?: Record<string, unknown>;
  tenderManagerTabs?: unknown;
  moncTabOptions?: TabOption[];
  MConDetailTagVisible?: boolean;
  [key: string]: unknown;
};

type ServedConfig = { success?: boolean; data?: Record<string, { value: string }> };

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

/**
 * The stored configuration. With `fetch` it is kept fresh: on the first display and on each return to the app.
 */
export function useKelbrinConfig(fetch = false): KelbrinCommonConfig {
  const [config] = useKeyValue<KelbrinCommonConfig>(key, defaultConfig, JSON.parse);
  const request = useHttpClient<ServedConfig>({ name: 'kelbrin', url: AppURL.KELBRIN.PROJECT_CONFIG });

  const refresh = useEffectEvent(() => {
    request()
      .then(({ data }) => {
        if (data.success === true) KeyValueStorage.setItem(key, JSON.stringify(readServed(data.data ?? {})));
      })
      .catch(() => {});
  });

  useEffect(() => {
    if (!fetch) return;
    refresh();
    let state = getAppState();
    const stop = onAppStateChange(next => {
      if (next === 'active' && state !== 'active') refresh();
      state = next;
    });
    return stop;
  }, [fetch]);

  return config ?? {};
}

/** The stored record, for code outside of components; nothing when none has been served yet. */
export function readKelbrinConfig(): KelbrinCommonConfig | undefined {
  try {
    return JSON.parse(KeyValueStorage.getItem(key) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

function readServed(entries: Record<string, { value: string }>): KelbrinCommonConfig {
  return Object.fromEntries(Object.entries(entries).map(([name, { value }]) => [name, JSON.parse(value)]));
}
