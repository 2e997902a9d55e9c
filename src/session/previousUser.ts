import {
  CREDIT_SCORE_KEYS_USER_INFO,
  KEYS_COMPANY_SEARCH_VALUE,
  KEYS_PROJECT_SEARCH_VALUE,
  KV_KEY_USER_INFO,
} from '@pelloq/application/user';
import { KeyValueStorage } from '@pelloq/platform/storage';
import {
  APP_THIRD_BIND_INFO,
  KEY_HOME_BUSSINESSDATA,
  KEYS_AGREEMENT_AUTH_DATA,
  KEYS_AUTH_VISIBLE,
  KEYS_ENTERPRISE_ASSETS,
  KEYS_LEGAL_PERSON_AUTH_VISIBLE,
  KEYS_MERCHANT_PORTAL_CATEGORY,
  KEYS_USER_INFO,
  KEYS_USSER_MENU,
  ORGANIZATION_MERRIDAN_CODE,
  WORKBENCH_APP_LIST,
  WORKBENCH_MY_APP_LIST,
} from '../constants';

const key = 'KEY_LAST_USER';

/** The signed-in user as features know them. */
export const keptByFeatures = [CREDIT_SCORE_KEYS_USER_INFO, KV_KEY_USER_INFO];

/** What the store holds of one user and the next one must not see. A key ending in "*" stands for all that begin so. */
const personalKeys = [
  KEYS_USER_INFO,
  KEYS_USSER_MENU,
  ORGANIZATION_MERRIDAN_CODE,
  KEYS_MERCHANT_PORTAL_CATEGORY,
  APP_THIRD_BIND_INFO,
  WORKBENCH_APP_LIST,
  WORKBENCH_MY_APP_LIST,
  KEY_HOME_BUSSINESSDATA,
  KEYS_ENTERPRISE_ASSETS,
  KEYS_AGREEMENT_AUTH_DATA,
  KEYS_AUTH_VISIBLE,
  KEYS_LEGAL_PERSON_AUTH_VISIBLE,
  KEYS_COMPANY_SEARCH_VALUE,
  KEYS_PROJECT_SEARCH_VALUE,
  'hqc2_*',
  ...keptByFeatures,
];

/** Called with each successful login: another user than the last one starts without the last one's data. */
export function rememberUser(loginName: string) {
  const trace = traceOf(loginName);
  if (storedTraces().includes(trace)) return;
  for (const name of KeyValueStorage.getAllKeys()) {
    const personal = personalKeys.some(own => (own.endsWith('*') ? name.startsWith(own.slice(0, -1)) : name === own));
    if (personal) KeyValueStorage.removeItem(name);
  }
  KeyValueStorage.setItem(key, JSON.stringify([trace]));
}

/** The signed-in user's other names, so that signing in by phone after signing in by account counts as the same user. */
export function rememberNames(names: (string | undefined)[]) {
  const known = new Set([...storedTraces(), ...names.filter(name => name !== undefined).map(traceOf)]);
  KeyValueStorage.setItem(key, JSON.stringify([...known]));
}

/** For when they may become somebody else's: whoever signs in next counts as another user. */
export const forgetNames = () => KeyValueStorage.removeItem(key);

/** What outlives the sign-out: enough to know a name again, too little to tell a phone number from hundreds of others. */
const traceOf = (name: string) => [...name].reduce((trace, sign) => (trace * 31 + sign.charCodeAt(0)) % 16_777_213, 7);

function storedTraces(): number[] {
  return JSON.parse(KeyValueStorage.getItem(key) ?? '[]');
}
