import { CREDIT_SCORE_KEYS_USER_INFO } from '@pelloq/application/user';
import { useIsVisible, useStableCallback } from '@pelloq/hooks';
import { getExplicitErrorIfNoData, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { createSameSignInCheck } from '@pelloq/http/session';
import { createTypeCheckingJsonParser, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { createSharedDataHooks } from '@pelloq/records/shared-data';
import { useEffect, useEffectEvent } from 'react';
import { getRequiredData } from './requests';

export type CreditScoreUserInfo = typeof initUserInfo & {
  /** Kind of account that the user has. 20 for some suppliers. */
  sourceType?: number;
};

/** Placeholder user. Used until a user has loaded, and if loading failed. */
export const initUserInfo = {
  sysNo: -1,
  supplierSysNo: -1,
  loginName: '',
  userFullName: '',
  gender: -1,
  organizationSysNo: -1,
  organizationCode: '',
  organizationName: '',
  jobTitle: '',
  cellPhone: '',
  email: '',
  avatarImageUrl: '',
  lastLoginTime: '',
  inUserSysNo: -1,
  inUserName: '',
  inDate: '',
  editUserSysNo: -1,
  editUserName: '',
  editDate: '',
  supplierFlag: '',
  supplierCode: '',
  supplierName: '',
  /** Permission keys of the user. */
  functionList: [] as string[],
  /** Whether the user belongs to the older platform, which has an approval flow of its own. */
  palvexOld: false,
};

const parseUserFields = createTypeCheckingJsonParser<CreditScoreUserInfo>({ ...initUserInfo, functionList: [''] });
const parseUser = (text: string): CreditScoreUserInfo => ({ ...initUserInfo, ...parseUserFields(text) });

const storeUser = (user: CreditScoreUserInfo) =>
  KeyValueStorage.setItem(CREDIT_SCORE_KEYS_USER_INFO, JSON.stringify(user));

function useStoredUser() {
  const [stored = initUserInfo] = useKeyValue(CREDIT_SCORE_KEYS_USER_INFO, undefined, parseUser);
  return stored;
}

/** User data of the evaluation service, for screens that can't render without it. */
export const evaluationServiceUserData = createSharedDataHooks<CreditScoreUserInfo>(() => {
  const user = useStoredUser();
  const name = 'creditscore';
  const option = { allowCancel: false };
  const requestUser = useHttpClient<ResponseEnvelope<CreditScoreUserInfo>>({
    name,
    url: '/base/v1/authUser/loadAuthUser',
    option,
  });
  const requestFunctions = useHttpClient<ResponseEnvelope<{ functionKey: string }[]>>({
    name,
    url: '/base/v1/authUser/loadFunctionList/:id',
    option,
  });

  async function load() {
    const isSameSignIn = createSameSignInCheck();
    const loaded = getRequiredData((await requestUser()).data);
    const functions = await requestFunctions({ parameters: { id: loaded.sysNo } });
    const error = getExplicitErrorIfNoData(functions);
    if (error) throw error;
    // The response may contain no list if the user has no permissions.
    const functionList = (functions.data?.data ?? []).map(({ functionKey }) => functionKey);
    if (isSameSignIn()) storeUser({ ...loaded, functionList });
  }

  return { value: user.sysNo === initUserInfo.sysNo ? undefined : user, load };
}, initUserInfo);

/**
 * Returns the user data of the evaluation service, or a placeholder until it has loaded. With `refresh`, the data is
 * reloaded when the screen mounts. If the reload fails, the data is cleared, so the user has no permissions.
 */
export function useUser(refresh = false) {
  const user = useStoredUser();
  const refreshUserInfo = evaluationServiceUserData.useLoad();
  const clearUserInfo = () => storeUser(initUserInfo);

  const isInSight = useIsVisible();
  // Clears the user data only while this screen is visible. A form that was opened in the meantime may still need the
  // data to submit.
  const clearIfInSight = useStableCallback(() => isInSight && clearUserInfo());
  const reload = useEffectEvent(() => refreshUserInfo().catch(clearIfInSight));
  useEffect(() => {
    if (refresh) reload();
  }, [refresh]);

  return {
    user,
    refreshUserInfo,
    clearUserInfo,
    /** Whether the user has the given permission. For a list, having one of the permissions is enough. */
    canUseByFunctionKey: (keys: string | readonly string[]) =>
      [keys].flat().some(key => user.functionList?.includes(key)),
  };
}
