import { useToken } from '@pelloq/http/session';
import { getOS } from '@pelloq/platform/system';
import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { useConfig } from '../config';
import { usePartnerAppRequests } from '../partner-apps/usePartnerAppRequests';
import { useFirstInstall } from './firstInstall';

export type SDKInitStatus = { pushInitSuccess: boolean; wechatInitSuccess: boolean };

export const SDKInitContext = createContext<SDKInitStatus>({ pushInitSuccess: false, wechatInitSuccess: false });

/** Which of the outside services have come up. */
export const useNativeInitStatus = () => use(SDKInitContext);

// Fetched after the app's start, so that nobody waits for it.
const loadServices = () => import('./start');

// Safari has no idle callbacks.
const whenIdle: (run: () => void) => unknown = globalThis.requestIdleCallback ?? setTimeout;

/** Starts the services that collect or receive data: for a signed-in user who has accepted the privacy terms only. */
export function SDKInitProvider({ children }: { children: ReactNode }) {
  const config = useConfig();
  const { firstInstall } = useFirstInstall();
  const { token, isLogin } = useToken();
  const { fetchBindings } = usePartnerAppRequests();
  const [pushInitSuccess, setPushInitSuccess] = useState(false);
  const [wechatInitSuccess, setWechatInitSuccess] = useState(false);

  useEffect(() => {
    if (firstInstall || !isLogin) return;
    let isWanted = true;

    async function start() {
      const { requestPermissionsByApp, startPush, startWeChat, startAnalytics } = await loadServices();
      if (getOS() === 'ios') await requestPermissionsByApp();
      if (!isWanted) return;
      startPush(config).then(setPushInitSuccess);
      startWeChat(config).then(setWechatInitSuccess);
      startAnalytics(config);
    }
    whenIdle(() => start().catch(() => {}));

    return () => {
      isWanted = false;
    };
  }, [firstInstall, isLogin, config]);

  const loadBindings = useEffectEvent(() => void fetchBindings().catch(() => {}));
  useEffect(() => {
    if (token) loadBindings();
  }, [token]);

  return <SDKInitContext value={{ pushInitSuccess, wechatInitSuccess }}>{children}</SDKInitContext>;
}
