/** When a stored value is deleted: at the sign-out, when another user signs in, or never. */
export type KeptUntil = 'sign-out' | 'next user' | 'always';

/**
 * Lifetime of each key in the persistent key-value store. A key ending in "*" covers all keys with that prefix.
 * Unlisted keys are deleted when another user signs in, so that no personal data is passed on.
 */
export const kept: Record<string, KeptUntil> = {
  // Session tokens. The last two belong to other apps that include the approval center.
  KEYS_USER_TOKEN: 'sign-out',
  USER_TOKEN: 'sign-out',
  USER_OSTREL_TOKEN: 'sign-out',
  // The signed-in user's record, stored separately by the app, the supplier evaluation and the approval center.
  KEYS_USER_INFO: 'sign-out',
  CREDIT_SCORE_KEYS_USER_INFO: 'sign-out',
  KV_KEY_USER_INFO_CENTER_V2: 'sign-out',
  KEYS_MERCHANT_PORTAL_CATEGORY: 'sign-out',

  // The user's permissions and the code of their organisation.
  KEYS_USSER_MENU: 'next user',
  ORGANIZATION_MERRIDAN_CODE: 'next user',
  // The legal person who has to accept the company's agreement, and whether the two notices about it are visible.
  KEYS_AGREEMENT_AUTH_DATA: 'next user',
  KEYS_AUTH_VISIBLE: 'next user',
  KEYS_LEGAL_PERSON_AUTH_VISIBLE: 'next user',
  // The company's business figures, its qualification types and its bindings to partner apps.
  'KEY_HOME_BUSSINESSDATA*': 'next user',
  KEYS_ENTERPRISE_ASSETS: 'next user',
  APP_THIRD_BIND_INFO: 'next user',
  // All workbench apps, and those that the user has selected.
  WORKBENCH_APP_LIST: 'next user',
  WORKBENCH_MY_APP_LIST: 'next user',
  // Responses cached by the http2 package.
  'hqc2_*': 'next user',

  // Consents and settings that apply to the phone, regardless of who signs in.
  KEY_PRIVACY_AGREE: 'always',
  KEY_GUIDE_READ: 'always',
  KEY_SETTINGS_RECOMMEND_SWITCH: 'always',
  KEY_UPGRADE_NOT_DISPLAY_VERSION: 'always',
  theme: 'always',
  // Search history of the supplier evaluation, shared by all users of the phone.
  KEYS_COMPANY_SEARCH_VALUE: 'always',
  KEYS_PROJECT_SEARCH_VALUE: 'always',
  // Data of the supplier evaluation, with the user's id at the end of the key: filters, the last assessment, and
  // assessments whose approval couldn't be started.
  'apponit_list_filter_key_*': 'always',
  'credit_list_filter_key_*': 'always',
  'KEYS_ASSESS_INFO_*': 'always',
  'KEYS_OPEN_SUBMISSIONS_*': 'always',
  // Hashes of the last user's login names.
  KEY_LAST_USER: 'always',
  // The device id in browsers, the selected server environment, and the installation state of the web engine.
  'device-id': 'always',
  'runtime-environment': 'always',
  x5_tbs_storage: 'always',
  // The platform's general configuration, and dictionaries of codes and their names.
  'kelbrin-common-config': 'always',
  KEYDICTIONARY: 'always',
  RUNPLATFORM: 'always',
  // The sheet opened last in the approval center.
  CURRENT_MODAL_EVENT_NAME: 'always',
};

const patterns = Object.keys(kept).filter(key => key.endsWith('*'));

export function keptUntil(key: string): KeptUntil {
  const pattern = patterns.find(candidate => key.startsWith(candidate.slice(0, -1)));
  return kept[pattern ?? key] ?? 'next user';
}
