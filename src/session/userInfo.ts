import type { UserInfo } from '@pelloq/application';
import { CREDIT_SCORE_KEYS_USER_INFO } from '@pelloq/application/user';
import { errorByRefusal, type ResponseEnvelope } from '@pelloq/http/envelope';
import { createAnswerStore, readToken, watchSignIn } from '@pelloq/http/session';
import { useHttpClient } from '@pelloq/http/useHttpClient';
import { Strings } from '@pelloq/look/strings';
import { jsonLike, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { AppURL, KEYS_USER_INFO } from '../constants';
import { keptUntil } from './kept';
import { hasTraces, rememberNames } from './previousUser';

const nobody: UserInfo = {};

const readUser = jsonLike<UserInfo>({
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

const userRecord = createAnswerStore<UserInfo>(KEYS_USER_INFO);
const setUserInfo = (record: UserInfo) => userRecord.keep(record);

/** Shows what the service has taken over, unless somebody else is signed in by now. */
function showChange(change: UserInfo) {
  const known = readUser(KeyValueStorage.getItem(KEYS_USER_INFO)) ?? nobody;
  if (known.id !== undefined && known.id === change.id) setUserInfo({ ...known, ...change });
}

export function useUserInfo() {
  const [user] = useKeyValue(KEYS_USER_INFO, '{}', readUser);
  const request = useHttpClient<ResponseEnvelope<UserInfo>>({ name: 'ucenter', url: AppURL.AUTH.AUTHINFO });

  /** Asks for the record anew. A `change` that was accepted, with the user's id, shows at once and whatever comes of it. */
  async function refreshUserInfo(change?: UserInfo) {
    // Also called once something that takes long has ended, whoever is signed in by then.
    if (!readToken()) throw new Error(Strings.operationError);
    if (change) showChange(change);
    const step = userRecord.begin();
    const isSameSignIn = watchSignIn();
    const answer = await request({ allowCancel: false });
    const record = answer.data?.data;
    if (!record) throw new Error(errorByRefusal(answer)?.message || Strings.operationError);
    if (!isSameSignIn()) throw new Error(Strings.operationError);
    userRecord.keep(record, step);
    rememberNames(namesOf(record));
    return Strings.setDataSuccess;
  }

  return { user: user ?? nobody, refreshUserInfo, clearUserInfo, setUserInfo };
}

const namesOf = ({ loginName, mobile, cellPhone, email }: UserInfo) =>
  [loginName, mobile, cellPhone, email].filter(Boolean).map(String);

export function clearUserInfo() {
  // Whom an earlier version has signed in only these records name, the second also after a sign-out.
  if (!hasTraces()) {
    const left = [KEYS_USER_INFO, CREDIT_SCORE_KEYS_USER_INFO].map(key => readUser(KeyValueStorage.getItem(key)) ?? {});
    rememberNames(left.map(namesOf).find(names => names.length > 0) ?? []);
  }
  for (const key of KeyValueStorage.getAllKeys()) {
    if (keptUntil(key) === 'sign-out') KeyValueStorage.removeItem(key);
  }
  KeyValueStorage.setItem(KEYS_USER_INFO, '{}');
}
