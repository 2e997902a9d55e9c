import { dataOf, type ResponseEnvelope } from '@pelloq/http/envelope';
import { watchSignIn } from '@pelloq/http/session';
import { useHttpClient } from '@pelloq/http/useHttpClient';
import { writing } from '@pelloq/http/writing';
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
  /** What opens once the account is bound, and how. */
  jumpUrl?: string;
  type?: string;
};

export const readBindings = (text = '[]'): ThirdAppBindInfo[] => JSON.parse(text) ?? [];

/** The single-sign-on service, as far as partner apps need it. */
export function usePartnerAppRequests() {
  const getJumpUrl = useHttpClient<ResponseEnvelope<string>>({ name: 'ostrelAgw', url: AppURL.AUTH.THIRDAPPURL });
  const bind = useHttpClient(writing({ name: 'ostrel', url: AppURL.AUTH.THIRDBINDSUCEE, method: 'GET' }));
  const getBindings = useHttpClient<ResponseEnvelope<ThirdAppBindInfo[]>>({
    name: 'ostrelAgw',
    url: AppURL.AUTH.THIRDBINDINFO,
  });

  return {
    /** The address that opens a bound app for this user. */
    async fetchThirdUrl(params: { appKey: string; jumpUrl?: string }) {
      return dataOf((await getJumpUrl({ params })).data) || noAddress();
    },

    async bindSuccess(params: { appKey: string; authCode: string }) {
      dataOf((await bind({ params })).data);
      return true;
    },

    async fetchBindings() {
      const isSameSignIn = watchSignIn();
      const bindings = dataOf((await getBindings()).data) ?? [];
      if (!isSameSignIn()) throw new Error();
      KeyValueStorage.setItem(APP_THIRD_BIND_INFO, JSON.stringify(bindings));
      return bindings;
    },
  };
}

function noAddress(): never {
  throw new Error();
}
