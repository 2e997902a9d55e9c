export { KEY_PRIVACY_AGREE, KEYS_USER_TOKEN } from '@pelloq/http/session';
export { KEYS_USSER_MENU, ORGANIZATION_MERRIDAN_CODE } from '@pelloq/records/rights';

/** Keys of the persistent key-value store. */
export const KEYS_USER_INFO = 'KEYS_USER_INFO';
export const KEYS_MERCHANT_PORTAL_CATEGORY = 'KEYS_MERCHANT_PORTAL_CATEGORY';
export const KEYS_ENTERPRISE_ASSETS = 'KEYS_ENTERPRISE_ASSETS';
export const KEYS_AGREEMENT_AUTH_DATA = 'KEYS_AGREEMENT_AUTH_DATA';
export const KEYS_LEGAL_PERSON_AUTH_VISIBLE = 'KEYS_LEGAL_PERSON_AUTH_VISIBLE';
export const KEYS_AUTH_VISIBLE = 'KEYS_AUTH_VISIBLE';
export const KEY_HOME_BUSSINESSDATA = 'KEY_HOME_BUSSINESSDATA';
export const APP_THIRD_BIND_INFO = 'APP_THIRD_BIND_INFO';
export const WORKBENCH_APP_LIST = 'WORKBENCH_APP_LIST';
export const WORKBENCH_MY_APP_LIST = 'WORKBENCH_MY_APP_LIST';

/** Name of the event emitted when a service rejects the user's session or permissions. */
export const KEYS_NAVIGATION_LOGIN = 'KEYS_NAVIGATION_LOGIN';
