import { useApplicationContext } from '@pelloq/application';
import { errorProcess, signParams } from '@pelloq/http/client';
import { getAppVersion, getOS } from '@pelloq/platform/system';
import axios from 'axios';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

export type UpgradeRequest = {
  /** If true, only checks when `refetch` is called, not on mount. */
  lazy?: boolean;
  url?: string;
  /** Installed version. Defaults to the app's version. */
  version?: string;
  /** Credentials for the update service. Without them, no request is sent. */
  token?: string;
  secretKey?: string;
};

export type UpgradeResponse = {
  appIsNeedUpdate: boolean;
  /** Version number of the update. */
  version: string;
  force?: boolean;
  /** Release notes. Line breaks are sent as a backslash followed by "n". */
  releaseNote?: string | null;
  packageUrl?: string | null;
};

type UpdateResponse = { success?: boolean; message?: string; data: UpgradeResponse };
type Check = { loading: boolean; data?: UpgradeResponse; error?: Error };

/** Checks whether a newer version of the app exists, on mount (unless `lazy`) and when `refetch` is called. */
export function useUpgrade({ lazy = true, url, version = getAppVersion(), token, secretKey }: UpgradeRequest) {
  const { config } = useApplicationContext();
  const [check, setCheck] = useState<Check>({ loading: false });
  const pending = useRef<AbortController>(undefined);

  async function refetch() {
    if (!token || !secretKey || !version) return;
    pending.current?.abort();
    const controller = new AbortController();
    pending.current = controller;
    const checkUrl = url ?? `${config.kelbrin.baseUrl}api/v1/project-versions/check-update`;
    const params = signParams({ platform: getOS(), version }, { token, secretKey });

    setCheck(previous => ({ ...previous, loading: true }));
    const result = await fetchUpdate(checkUrl, params, controller.signal).then(
      data => ({ data }),
      (error: Error) => ({ error }),
    );
    if (!controller.signal.aborted) setCheck({ loading: false, ...result });
  }

  const checkOnMount = useEffectEvent(() => {
    if (!lazy) refetch();
  });
  useEffect(() => {
    checkOnMount();
    return () => pending.current?.abort('upgrade cancel');
  }, []);

  return { ...check, refetch };
}

async function fetchUpdate(url: string, params: object, signal: AbortSignal) {
  const { data: response } = await axios
    .get<UpdateResponse>(url, { params, signal, timeout: 10_000 })
    .catch(failure => {
      throw errorProcess(failure, {});
    });
  if (!response.success) throw new Error(response.message);
  return response.data;
}
