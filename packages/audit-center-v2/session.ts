import { useApplicationContext } from '@pelloq/application';
import { KV_KEY_USER_INFO } from '@pelloq/application/user';
import { getCheckedData, getExplicitErrorIfNoData } from '@pelloq/http';
import { createSameSignInCheck, readToken } from '@pelloq/http/session';
import { createTypeCheckingJsonParser, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { createSharedDataHooks } from '@pelloq/records/shared-data';
import { useEffect } from 'react';
import { KEYS_OSTREL_USER_TOKEN, KEYS_USER_TOKEN } from './keys';
import { AppURL } from './paths';
import { useHttpClientWrap } from './requests';

export const useAuditConfig = () => useApplicationContext().config;

export type AuditTokenRecord = { palvexToken: string; ostrelToken: string };

/**
 * Returns the tokens for requests to the approval center. Other apps that use this package can store their own ones.
 * Otherwise, the tokens of the user's sign-in apply.
 */
function getCurrentTokens(): AuditTokenRecord {
  const signIn = readToken();
  return {
    palvexToken: KeyValueStorage.getItem(KEYS_USER_TOKEN) || signIn?.palvexToken || '',
    ostrelToken: KeyValueStorage.getItem(KEYS_OSTREL_USER_TOKEN) || signIn?.accToken || '',
  };
}

export function useAuditToken() {
  const [stored] = useKeyValue(KEYS_USER_TOKEN, '');

  return {
    token: getCurrentTokens,
    isLogin: Boolean(stored || readToken()),
    saveToken({ palvexToken, ostrelToken }: AuditTokenRecord) {
      KeyValueStorage.setItem(KEYS_USER_TOKEN, palvexToken);
      KeyValueStorage.setItem(KEYS_OSTREL_USER_TOKEN, ostrelToken);
    },
    clear() {
      KeyValueStorage.removeItem(KEYS_USER_TOKEN);
      KeyValueStorage.removeItem(KEYS_OSTREL_USER_TOKEN);
    },
  };
}

/**
 * Provides `tokenHeaders`, which adds the user's tokens to the headers of requests that don't use the app's HTTP
 * clients, such as uploads. Send the tokens only to hosts from the app's settings.
 */
export function useAuditTokenHeaders() {
  const { common } = useAuditConfig();

  return {
    tokenHeaders(headers: Record<string, string> = {}): Record<string, string> {
      const { palvexToken, ostrelToken } = getCurrentTokens();
      return {
        ...headers,
        apikey: common.apikey ?? '',
        'x-pelloq-auth-palvex-token': palvexToken,
        token: ostrelToken,
        'x-pelloq-auth-ostrel-token': ostrelToken,
        'x-pelloq-auth-token': ostrelToken,
        'pelloq-ostrel-token': ostrelToken,
      };
    },
  };
}

export type AuditCurrentUser = { id?: string | number; orgCode?: string };

const readUser = createTypeCheckingJsonParser<AuditCurrentUser>({ id: '', orgCode: '' });

/** Signed-in user, as the approval center knows them. */
export const currentApprovalCenterUser = createSharedDataHooks<AuditCurrentUser>(() => {
  const { environment } = useApplicationContext();
  const [user, store] = useKeyValue(KV_KEY_USER_INFO, '{}', readUser);
  const isLive = environment === 'production' || environment === 'prd-test';
  const request = useHttpClientWrap<AuditCurrentUser>({
    url: isLive ? AppURL.ACCOUNT.CURRENT_USER : AppURL.ACCOUNT.CURRENT_USER_TEST,
    option: { allowCancel: false },
  });

  async function load() {
    const isSameUser = createSameSignInCheck();
    const found = getCheckedData(getExplicitErrorIfNoData, await request());
    if (found && isSameUser()) store(JSON.stringify(found));
  }

  return { value: user?.id ? user : undefined, load };
}, {});

/**
 * Returns the signed-in user, as the approval center knows them. `force` reloads the data even if it is already stored.
 */
export function useAuditCurrentUser(force = false) {
  const { data: user = {} } = currentApprovalCenterUser.useQuery();
  const load = currentApprovalCenterUser.useLoad();
  useEffect(() => {
    if (force) load().catch(() => undefined);
  }, [force, load]);

  return { user };
}
