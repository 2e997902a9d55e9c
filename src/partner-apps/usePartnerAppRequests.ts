import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { watchSignIn } from '@pelloq/http/session';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { APP_THIRD_BIND_INFO, AppURL } from '../constants';

/** How the signed-in user's account stands with one partner app. */
export type ThirdAppBindInfo = {
  innerAppKey: string;
  appKey?: string;
  appName?: string;
  isBind?: boolean;
  /** Whether the app is listed on the account-binding screen. */
  isShowBound?: boolean;
  /** The partner's page that binds the account. */
  appBoundUrl?: string;
};

export const readBindings = (text = '[]'): ThirdAppBindInfo[] => JSON.parse(text) ?? [];

/** The single-sign-on service, as far as partner apps need it. */
export function usePartnerAppRequests() {
  const getJumpUrl = useHttpClient<ResponseEnvelope<string>>({ name: 'ostrelAgw', url: AppURL.AUTH.THIRDAPPURL });
  const bind = useHttpClient({ name: 'ostrel', url: AppURL.AUTH.THIRDBINDSUCEE });
  const getBindings = useHttpClient<ResponseEnvelope<ThirdAppBindInfo[]>>({
    name: 'ostrelAgw',
    url: AppURL.AUTH.THIRDBINDINFO,
  });

  return {
    /** The address that opens a bound app for this user. */
    async fetchThirdUrl(params: { appKey: string; jumpUrl?: string }) {
      const { success, data, message } = (await getJumpUrl({ params })).data;
      if (success && data) return data;
      throw new Error(message);
    },

    async bindSuccess(params: { appKey: string; authCode: string }) {
      const { success, message } = (await bind({ params })).data;
      if (success) return true;
      throw new Error(message);
    },

    async fetchBindings() {
      const isSameSignIn = watchSignIn();
      const { success, data, message } = (await getBindings()).data;
      if (!success || !isSameSignIn()) throw new Error(message);
      KeyValueStorage.setItem(APP_THIRD_BIND_INFO, JSON.stringify(data ?? []));
      return data ?? [];
    },
  };
}
