import { useToken } from '@pelloq/http/session';
import { getOS } from '@pelloq/platform/system';
import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { useConfig } from '../config';
import { usePartnerAppRequests } from '../partner-apps';
import { useFirstInstall } from './firstInstall';
import { requestPermissionsByApp } from './permissions';

export type SDKInitStatus = { pushInitSuccess: boolean; wechatInitSuccess: boolean };

export const SDKInitContext = createContext<SDKInitStatus>({ pushInitSuccess: false, wechatInitSuccess: false });

/** Which of the outside services have come up. */
export const useNativeInitStatus = () => use(SDKInitContext);

/** Starts the services that collect or receive data: for a signed-in user who has accepted the privacy terms only. */
export function SDKInitProvider({ children }: { children: ReactNode }) {
  const config = useConfig();
  const { firstInstall } = useFirstInstall();
  const { isLogin } = useToken();
  const { fetchBindings } = usePartnerAppRequests();
  const [pushInitSuccess, setPushInitSuccess] = useState(false);
  const [wechatInitSuccess, setWechatInitSuccess] = useState(false);

  useEffect(() => {
    if (firstInstall || !isLogin) return;
    const idle = requestIdleCallback(async () => {
      // Fetched now, so that nobody waits for them at the start.
      const { startPush, startWeChat, startAnalytics } = await import('./start');
      if (getOS() === 'ios') await requestPermissionsByApp();
      startPush(config).then(setPushInitSuccess);
      startWeChat(config).then(setWechatInitSuccess);
      startAnalytics(config);
    });
    return () => cancelIdleCallback(idle);
  }, [firstInstall, isLogin, config]);

  const loadBindings = useEffectEvent(() => void fetchBindings().catch(() => {}));
  useEffect(() => {
    if (isLogin) loadBindings();
  }, [isLogin]);

  return <SDKInitContext value={{ pushInitSuccess, wechatInitSuccess }}>{children}</SDKInitContext>;
}
