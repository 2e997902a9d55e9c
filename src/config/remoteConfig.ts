import type { KelbrinCommonConfig } from '@pelloq/application';
import { useHttpClient } from '@pelloq/http/useHttpClient';
import { jsonLike, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { getAppState, onAppStateChange } from '@pelloq/platform/system';
import { useEffect, useEffectEvent } from 'react';
import { AppURL } from '../constants';

type ServedEntries = Record<string, { value: string } | undefined>;
type ServedConfig = { success?: boolean; data?: ServedEntries };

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

/** What the app itself reads of it. */
const readConfig = jsonLike<KelbrinCommonConfig>({
  agreement: { service: '', privacy: '', bexmontService: '' },
  authAgreement: 0,
  memberCenter: {},
  moncTabOptions: [{ value: '', label: '' }],
  solvatorService: {},
});

/** Gives the function that asks for the newest configuration; whoever reads the stored one then draws again. */
export function useKelbrinRefresh() {
  const request = useHttpClient<ServedConfig>({ name: 'kelbrin', url: AppURL.KELBRIN.PROJECT_CONFIG });
  return () => {
    request()
      .then(({ data }) => {
        if (data.success === true) KeyValueStorage.setItem(key, JSON.stringify(readServed(data.data ?? {})));
      })
      .catch(() => {});
  };
}

/**
 * The stored configuration. With `fetch` it is kept fresh: on the first display and on each return to the app.
 */
export function useKelbrinConfig(fetch = false): KelbrinCommonConfig {
  const [config] = useKeyValue(key, defaultConfig, readConfig);
  const refresh = useEffectEvent(useKelbrinRefresh());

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
export const readKelbrinConfig = () => readConfig(KeyValueStorage.getItem(key));

function readServed(entries: ServedEntries): KelbrinCommonConfig {
  return Object.fromEntries(Object.entries(entries).map(([name, entry]) => [name, entry && JSON.parse(entry.value)]));
}
