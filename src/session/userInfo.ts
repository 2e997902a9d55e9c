import type { UserInfo } from '@pelloq/application';
import { CREDIT_SCORE_KEYS_USER_INFO } from '@pelloq/application/user';
import { getExplicitError, type ResponseEnvelope } from '@pelloq/http/envelope';
import { createResponseStore, createSameSignInCheck, readToken } from '@pelloq/http/session';
import { useHttpClient } from '@pelloq/http/useHttpClient';
import { Strings } from '@pelloq/look/strings';
import { createTypeCheckingJsonParser, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { AppURL, KEYS_USER_INFO } from '../constants';
import { hasStoredLoginNameHashes, storeLoginNameHashes } from './previousUser';
import { getStorageRetentionRule } from './storageRetentionRules';

const emptyUser: UserInfo = {};

const parseUser = createTypeCheckingJsonParser<UserInfo>({
  id: '',
  userId: '',
  orgCode: '',
  mobile: '',
  cellPhone: '',
  email: '',
  loginName: '',
  name: '',
  nickname: '',
  idRealName: '',
  companyId: '',
  companyLogoUrl: '',
  qq: '',
  position: '',
  createTime: '',
});

const userRecord = createResponseStore<UserInfo>(KEYS_USER_INFO);
const setUserInfo = (record: UserInfo) => userRecord.keep(record);

/** Applies a saved change to the stored user record, unless another user has signed in meanwhile. */
function applyChange(change: UserInfo) {
  const known = parseUser(KeyValueStorage.getItem(KEYS_USER_INFO)) ?? emptyUser;
  if (known.id !== undefined && known.id === change.id) setUserInfo({ ...known, ...change });
}

export function useUserInfo() {
  const [user] = useKeyValue(KEYS_USER_INFO, '{}', parseUser);
  const request = useHttpClient<ResponseEnvelope<UserInfo>>({ name: 'ucenter', url: AppURL.AUTH.AUTHINFO });

  /**
   * Reloads the user record. `change` is a change that the service has already saved, including the user's id. It is
   * shown at once and stays even if the reload fails.
   */
  async function refreshUserInfo(change?: UserInfo) {
    // The user may have signed out during the operation that calls this function at its end.
    if (!readToken()) throw new Error(Strings.operationError);
    if (change) applyChange(change);
    const step = userRecord.begin();
    const isSameSignIn = createSameSignInCheck();
    const response = await request({ allowCancel: false });
    const record = response.data?.data;
    if (!record) throw new Error(getExplicitError(response)?.message || Strings.operationError);
    if (!isSameSignIn()) throw new Error(Strings.operationError);
    userRecord.keep(record, step);
    storeLoginNameHashes(getLoginNames(record));
    return Strings.setDataSuccess;
  }

  return { user: user ?? emptyUser, refreshUserInfo, clearUserInfo, setUserInfo };
}

const getLoginNames = ({ loginName, mobile, cellPhone, email }: UserInfo) =>
  [loginName, mobile, cellPhone, email].filter(Boolean).map(String);

export function clearUserInfo() {
  // Earlier app versions stored no login names, so take them from a stored user record. If the user has signed out in
  // such a version, only the supplier evaluation's record is left.
  if (!hasStoredLoginNameHashes()) {
    const storedUsers = [KEYS_USER_INFO, CREDIT_SCORE_KEYS_USER_INFO].map(
      key => parseUser(KeyValueStorage.getItem(key)) ?? {},
    );
    storeLoginNameHashes(storedUsers.map(getLoginNames).find(names => names.length > 0) ?? []);
  }
  for (const key of KeyValueStorage.getAllKeys()) {
    if (getStorageRetentionRule(key) === 'sign-out') KeyValueStorage.removeItem(key);
  }
  KeyValueStorage.setItem(KEYS_USER_INFO, '{}');
}
