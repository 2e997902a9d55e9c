import { CREDIT_SCORE_KEYS_USER_INFO } from '@pelloq/application/user';
import { useInSight, useStable } from '@pelloq/hooks';
import { errorUnlessGiven, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { watchSignIn } from '@pelloq/http/session';
import { jsonLike, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { loadedOnce } from '@pelloq/records/loaded-once';
import { useEffect, useEffectEvent } from 'react';
import { recordOf } from './requests';

export type CreditScoreUserInfo = typeof initUserInfo & {
  /** 20 for some suppliers. */
  sourceType?: number;
};

/** Stands for nobody: before a user is loaded, and when that failed. */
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
  /** What the user may do. */
  functionList: [] as string[],
  /** Belongs to the older platform, whose approvals run through a flow of their own. */
  palvexOld: false,
};

const fieldsIn = jsonLike<CreditScoreUserInfo>({ ...initUserInfo, functionList: [''] });
const readUser = (text: string): CreditScoreUserInfo => ({ ...initUserInfo, ...fieldsIn(text) });

const store = (user: CreditScoreUserInfo) => KeyValueStorage.setItem(CREDIT_SCORE_KEYS_USER_INFO, JSON.stringify(user));

function useStoredUser() {
  const [stored = initUserInfo] = useKeyValue(CREDIT_SCORE_KEYS_USER_INFO, undefined, readUser);
  return stored;
}

/** The user as the evaluation knows him, for screens that go by who he is. */
export const evaluationUser = loadedOnce<CreditScoreUserInfo>(() => {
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
    const isSameSignIn = watchSignIn();
    const loaded = recordOf((await requestUser()).data);
    const functions = await requestFunctions({ parameters: { id: loaded.sysNo } });
    const refusal = errorUnlessGiven(functions);
    if (refusal) throw refusal;
    // Whoever has no rights may get no list.
    const functionList = (functions.data?.data ?? []).map(({ functionKey }) => functionKey);
    if (isSameSignIn()) store({ ...loaded, functionList });
  }

  return { value: user.sysNo === initUserInfo.sysNo ? undefined : user, load };
}, initUserInfo);

/**
 * The same for what can do without. With `refresh` he is loaded anew when the screen first shows, and has no rights when
 * that fails.
 */
export function useUser(refresh = false) {
  const user = useStoredUser();
  const refreshUserInfo = evaluationUser.useLoad();
  const clearUserInfo = () => store(initUserInfo);

  const isInSight = useInSight();
  // A form that has been opened since is still sent in his name.
  const forget = useStable(() => isInSight && clearUserInfo());
  const start = useEffectEvent(() => refreshUserInfo().catch(forget));
  useEffect(() => {
    if (refresh) start();
  }, [refresh]);

  return {
    user,
    refreshUserInfo,
    clearUserInfo,
    /** Of several keys, any will do. */
    canUseByFunctionKey: (keys: string | readonly string[]) =>
      [keys].flat().some(key => user.functionList?.includes(key)),
  };
}
