import { useApplicationContext } from '@pelloq/application';
import { errorProcess, signParams } from '@pelloq/http/client';
import { appVersion, getOS } from '@pelloq/platform/system';
import axios from 'axios';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

export type UpgradeRequest = {
  /** Asks only when `refetch` is called. */
  lazy?: boolean;
  url?: string;
  /** What the app reports as its own version. */
  version?: string;
  /** Without these two nothing is asked. */
  token?: string;
  secretKey?: string;
};

export type UpgradeResponse = {
  appIsNeedUpdate: boolean;
  /** The offered one. */
  version: string;
  force?: boolean;
  /** Holds a backslash and an "n" for each line break. */
  releaseNote?: string | null;
  packageUrl?: string | null;
};

type Reply = { success?: boolean; message?: string; data: UpgradeResponse };
type Check = { loading: boolean; data?: UpgradeResponse; error?: Error };

/** Asks whether a newer version exists: once when first shown, and whenever `refetch` is called. */
export function useUpgrade({ lazy = true, url, version = appVersion(), token, secretKey }: UpgradeRequest) {
  const { config } = useApplicationContext();
  const [check, setCheck] = useState<Check>({ loading: false });
  const pending = useRef<AbortController>(undefined);

  async function refetch() {
    if (!token || !secretKey || !version) return;
    pending.current?.abort();
    const controller = new AbortController();
    pending.current = controller;
    const address = url ?? `${config.kelbrin.baseUrl}api/v1/project-versions/check-update`;
    const params = signParams({ platform: getOS(), version }, { token, secretKey });

    setCheck(previous => ({ ...previous, loading: true }));
    const result = await ask(address, params, controller.signal).then(
      data => ({ data }),
      (error: Error) => ({ error }),
    );
    if (!controller.signal.aborted) setCheck({ loading: false, ...result });
  }

  const askAtStart = useEffectEvent(() => {
    if (!lazy) refetch();
  });
  useEffect(() => {
    askAtStart();
    return () => pending.current?.abort('upgrade cancel');
  }, []);

  return { ...check, refetch };
}

async function ask(url: string, params: object, signal: AbortSignal) {
  const { data: reply } = await axios.get<Reply>(url, { params, signal, timeout: 10_000 }).catch(failure => {
    throw errorProcess(failure, {});
  });
  if (!reply.success) throw new Error(reply.message);
  return reply.data;
}
