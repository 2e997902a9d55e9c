import { useToken } from '@pelloq/http/session';
import { getOS } from '@pelloq/platform/system';
import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { useConfig } from '../config';
import { usePartnerAppBindingRequests } from '../partner-apps/usePartnerAppBindingRequests';
import { useFirstInstall } from './firstInstall';

export type SDKInitStatus = { pushInitSuccess: boolean; wechatInitSuccess: boolean };

export const SDKInitContext = createContext<SDKInitStatus>({ pushInitSuccess: false, wechatInitSuccess: false });

/** Returns which third-party SDKs have been initialized. */
export const useNativeInitStatus = () => use(SDKInitContext);

// Imported lazily, so that the SDKs don't delay the app's start.
const loadSdks = () => import('./initSdks');

// Safari doesn't support requestIdleCallback.
const whenIdle: (run: () => void) => unknown = globalThis.requestIdleCallback ?? setTimeout;

/**
 * Initializes the push, WeChat and analytics SDKs. They exchange personal data, so this waits until the user has
 * accepted the privacy terms and signed in.
 */
export function SDKInitProvider({ children }: { children: ReactNode }) {
  const config = useConfig();
  const { firstInstall } = useFirstInstall();
  const { token, isLogin } = useToken();
  const { fetchBindings } = usePartnerAppBindingRequests();
  const [pushInitSuccess, setPushInitSuccess] = useState(false);
  const [wechatInitSuccess, setWechatInitSuccess] = useState(false);

  useEffect(() => {
    if (firstInstall || !isLogin) return;
    let isActive = true;

    async function start() {
      const {
        requestPermissionsByApp,
        initPushSdk: startPush,
        initWeChatSdk: startWeChat,
        initAnalyticsSdk: startAnalytics,
      } = await loadSdks();
      if (getOS() === 'ios') await requestPermissionsByApp();
      if (!isActive) return;
      startPush(config).then(setPushInitSuccess);
      startWeChat(config).then(setWechatInitSuccess);
      startAnalytics(config);
    }
    whenIdle(() => start().catch(() => {}));

    return () => {
      isActive = false;
    };
  }, [firstInstall, isLogin, config]);

  const loadBindings = useEffectEvent(() => void fetchBindings().catch(() => {}));
  useEffect(() => {
    if (token) loadBindings();
  }, [token]);

  return <SDKInitContext value={{ pushInitSuccess, wechatInitSuccess }}>{children}</SDKInitContext>;
}
