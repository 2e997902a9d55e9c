import { getDataOrThrow, type ResponseEnvelope } from '@pelloq/http/envelope';
import { createResponseStore, createSameSignInCheck } from '@pelloq/http/session';
import { toWriteRequest } from '@pelloq/http/toWriteRequest';
import { useHttpClient } from '@pelloq/http/useHttpClient';
import { createTypeCheckingJsonParser, KeyValueStorage } from '@pelloq/platform/storage';
import { APP_THIRD_BIND_INFO, AppURL } from '../constants';

/** Whether and how the user's account is bound to a partner app. */
export type ThirdAppBindInfo = {
  innerAppKey: string;
  appKey?: string;
  appName?: string;
  isBind?: boolean;
  /** Whether the app is listed on the account binding screen. */
  isShowBound?: boolean;
  /** URL of the partner's page where the user binds the account. */
  appBoundUrl?: string;
  /** Page of the partner app that opens after the account has been bound. */
  jumpUrl?: string;
  type?: string;
};

export const parsePartnerAppBindings = createTypeCheckingJsonParser<ThirdAppBindInfo[]>([
  { innerAppKey: '', appKey: '', appName: '', appBoundUrl: '', jumpUrl: '', type: '' },
]);

const bindingStore = createResponseStore<ThirdAppBindInfo[]>(APP_THIRD_BIND_INFO);

/**
 * Requests to the single sign-on service that bind and open partner apps. Also updates the stored list of bindings,
 * even if the user has left the screen meanwhile.
 */
export function usePartnerAppBindingRequests() {
  const getJumpUrl = useHttpClient<ResponseEnvelope<string>>({ name: 'ostrelAgw', url: AppURL.AUTH.THIRDAPPURL });
  const bind = useHttpClient(toWriteRequest({ name: 'ostrel', url: AppURL.AUTH.THIRDBINDSUCEE, method: 'GET' }));
  const unbind = useHttpClient(toWriteRequest({ name: 'ucenter', url: AppURL.AUTH.OAUTH_UNBIND }));
  const getBindings = useHttpClient<ResponseEnvelope<ThirdAppBindInfo[]>>({
    name: 'ostrelAgw',
    url: AppURL.AUTH.THIRDBINDINFO,
    option: { allowCancel: false },
  });

  async function change(innerAppKey: string, isBind: boolean, write: () => Promise<{ data: ResponseEnvelope }>) {
    const isSameSignIn = createSameSignInCheck();
    getDataOrThrow((await write()).data);
    if (!isSameSignIn()) return;
    const bindings = parsePartnerAppBindings(KeyValueStorage.getItem(APP_THIRD_BIND_INFO)) ?? [];
    bindingStore.keep(bindings.map(app => (app.innerAppKey === innerAppKey ? { ...app, isBind } : app)));
  }

  return {
    /** Requests the URL that opens a bound app with this user signed in. */
    async fetchThirdUrl(params: { appKey: string; jumpUrl?: string }) {
      return getDataOrThrow((await getJumpUrl({ params })).data) || throwMissingUrl();
    },

    async bindSuccess(params: { appKey: string; authCode: string }) {
      await change(params.appKey, true, () => bind({ params }));
      return true;
    },

    unbind: (appId: string, verifyCode: string) => change(appId, false, () => unbind({ data: { appId, verifyCode } })),

    async fetchBindings() {
      const step = bindingStore.begin();
      const isSameSignIn = createSameSignInCheck();
      const bindings = getDataOrThrow((await getBindings()).data) ?? [];
      if (!isSameSignIn()) throw new Error();
      bindingStore.keep(bindings, step);
      return bindings;
    },
  };
}

function throwMissingUrl(): never {
  throw new Error();
}
