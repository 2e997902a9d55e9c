import { dataOf, type ResponseEnvelope } from '@pelloq/http/envelope';
import { createAnswerStore, watchSignIn } from '@pelloq/http/session';
import { useHttpClient } from '@pelloq/http/useHttpClient';
import { writing } from '@pelloq/http/writing';
import { jsonLike, KeyValueStorage } from '@pelloq/platform/storage';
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

export const readBindings = jsonLike<ThirdAppBindInfo[]>([
  { innerAppKey: '', appKey: '', appName: '', appBoundUrl: '', jumpUrl: '', type: '' },
]);

const keptBindings = createAnswerStore<ThirdAppBindInfo[]>(APP_THIRD_BIND_INFO);

/**
 * The single-sign-on service, as far as partner apps need it. The list of bindings that the phone keeps follows what is
 * changed and asked for here, also when the user has left the screen by then.
 */
export function usePartnerAppRequests() {
  const getJumpUrl = useHttpClient<ResponseEnvelope<string>>({ name: 'ostrelAgw', url: AppURL.AUTH.THIRDAPPURL });
  const bind = useHttpClient(writing({ name: 'ostrel', url: AppURL.AUTH.THIRDBINDSUCEE, method: 'GET' }));
  const unbind = useHttpClient(writing({ name: 'ucenter', url: AppURL.AUTH.OAUTH_UNBIND }));
  const getBindings = useHttpClient<ResponseEnvelope<ThirdAppBindInfo[]>>({
    name: 'ostrelAgw',
    url: AppURL.AUTH.THIRDBINDINFO,
    option: { allowCancel: false },
  });

  async function change(innerAppKey: string, isBind: boolean, write: () => Promise<{ data: ResponseEnvelope }>) {
    const isSameSignIn = watchSignIn();
    dataOf((await write()).data);
    if (!isSameSignIn()) return;
    const bindings = readBindings(KeyValueStorage.getItem(APP_THIRD_BIND_INFO)) ?? [];
    keptBindings.keep(bindings.map(app => (app.innerAppKey === innerAppKey ? { ...app, isBind } : app)));
  }

  return {
    /** The address that opens a bound app for this user. */
    async fetchThirdUrl(params: { appKey: string; jumpUrl?: string }) {
      return dataOf((await getJumpUrl({ params })).data) || noAddress();
    },

    async bindSuccess(params: { appKey: string; authCode: string }) {
      await change(params.appKey, true, () => bind({ params }));
      return true;
    },

    unbind: (appId: string, verifyCode: string) => change(appId, false, () => unbind({ data: { appId, verifyCode } })),

    async fetchBindings() {
      const step = keptBindings.begin();
      const isSameSignIn = watchSignIn();
      const bindings = dataOf((await getBindings()).data) ?? [];
      if (!isSameSignIn()) throw new Error();
      keptBindings.keep(bindings, step);
      return bindings;
    },
  };
}

function noAddress(): never {
  throw new Error();
}
