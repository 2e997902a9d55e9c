/** The signed-in user as the account centre tells it; an empty record when nobody is signed in. */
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

/** Where the evaluation and the approval center keep the same user as their own services tell it, with name and phone. */
export const CREDIT_SCORE_KEYS_USER_INFO = 'CREDIT_SCORE_KEYS_USER_INFO';
export const KV_KEY_USER_INFO = 'KV_KEY_USER_INFO_CENTER_V2';

/** What the user has searched for among the evaluation's tasks, of companies and of projects. */
export const KEYS_COMPANY_SEARCH_VALUE = 'KEYS_COMPANY_SEARCH_VALUE';
export const KEYS_PROJECT_SEARCH_VALUE = 'KEYS_PROJECT_SEARCH_VALUE';
