/** Signed-in user as returned by the account service. Empty if no one is signed in. */
export type UserInfo = {
  id?: string | number;
  userId?: string | number;
  orgCode?: string;
  mobile?: string;
  cellPhone?: string;
  email?: string;
  loginName?: string;
  name?: string;
  nickname?: string;
  idRealName?: string;
  idIsVerified?: boolean | number;
  companyId?: string | number;
  companyLogoUrl?: string;
  qq?: string;
  position?: string;
  isAdminUser?: boolean | number;
  createTime?: string | number;
  solvatorMembership?: unknown;
};

/** Storage key of the user record that the supplier evaluation loads. */
export const CREDIT_SCORE_KEYS_USER_INFO = 'CREDIT_SCORE_KEYS_USER_INFO';
/** Storage key of the user record that the approval center loads. */
export const KV_KEY_USER_INFO = 'KV_KEY_USER_INFO_CENTER_V2';

/** Storage key of the recent company searches in the supplier evaluation. */
export const KEYS_COMPANY_SEARCH_VALUE = 'KEYS_COMPANY_SEARCH_VALUE';
/** Storage key of the recent project searches in the supplier evaluation. */
export const KEYS_PROJECT_SEARCH_VALUE = 'KEYS_PROJECT_SEARCH_VALUE';
