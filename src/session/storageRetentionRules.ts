/** When a stored value is deleted: at the sign-out, when another user signs in, or never. */
export type StorageRetentionRule = 'sign-out' | 'next user' | 'always';

/**
 * Lifetime of each key in the persistent key-value store. A key ending in "*" covers all keys with that prefix.
 * Unlisted keys are deleted when another user signs in, so that no personal data is passed on.
 */
export const storageRetentionRules: Record<string, StorageRetentionRule> = {
  // Login tokens. The last two are stored by other apps that include the approval center.
  KEYS_USER_TOKEN: 'sign-out',
  USER_TOKEN: 'sign-out',
  USER_OSTREL_TOKEN: 'sign-out',
  // User records, stored separately by this app, the supplier evaluation and the approval center.
  KEYS_USER_INFO: 'sign-out',
  CREDIT_SCORE_KEYS_USER_INFO: 'sign-out',
  KV_KEY_USER_INFO_CENTER_V2: 'sign-out',
  // Not stored by this app.
  KEYS_MERCHANT_PORTAL_CATEGORY: 'sign-out',

  // The user's permissions, and the code of their organisation.
  KEYS_USSER_MENU: 'next user',
  ORGANIZATION_MERRIDAN_CODE: 'next user',
  // The company's legal person, who has to accept the new user agreement.
  KEYS_AGREEMENT_AUTH_DATA: 'next user',
  // Whether two dialogs are open: the user agreement, and the notice that the company's legal person has to accept it.
  KEYS_AUTH_VISIBLE: 'next user',
  KEYS_LEGAL_PERSON_AUTH_VISIBLE: 'next user',
  // The company's business figures on the home tab.
  'KEY_HOME_BUSSINESSDATA*': 'next user',
  // Types of qualifications to filter by.
  KEYS_ENTERPRISE_ASSETS: 'next user',
  // Bindings of the user's account to partner apps.
  APP_THIRD_BIND_INFO: 'next user',
  // All apps of the workbench, and the ones that the user has selected.
  WORKBENCH_APP_LIST: 'next user',
  WORKBENCH_MY_APP_LIST: 'next user',
  // Service responses that the http2 package has cached.
  'hqc2_*': 'next user',

  // Consents and settings that apply to all users of the phone.
  KEY_PRIVACY_AGREE: 'always',
  KEY_GUIDE_READ: 'always',
  KEY_SETTINGS_RECOMMEND_SWITCH: 'always',
  KEY_UPGRADE_NOT_DISPLAY_VERSION: 'always',
  theme: 'always',
  // Recent searches in the supplier evaluation, shared by all users of the phone.
  KEYS_COMPANY_SEARCH_VALUE: 'always',
  KEYS_PROJECT_SEARCH_VALUE: 'always',
  // Filters of the assessment lists. The user's id is at the end of each key, so that other users don't get this data.
  'apponit_list_filter_key_*': 'always',
  'credit_list_filter_key_*': 'always',
  // What the user last selected in an assessment form.
  'KEYS_ASSESS_INFO_*': 'always',
  // Submitted assessments whose approval couldn't be started.
  'KEYS_OPEN_SUBMISSIONS_*': 'always',
  // Hashes of the last user's login names, to detect when someone else signs in.
  KEY_LAST_USER: 'always',
  // Id of this browser, sent to services as the device id.
  'device-id': 'always',
  // Server environment that was selected on the login screen.
  'runtime-environment': 'always',
  // Installation state of the web view's browser engine.
  x5_tbs_storage: 'always',
  // Remote configuration of the app.
  'kelbrin-common-config': 'always',
  // Names of the codes that the supplier evaluation uses.
  KEYDICTIONARY: 'always',
  // Platform that the supplier evaluation runs on: an app, a browser or WeChat.
  RUNPLATFORM: 'always',
  // Name of the sheet that was last opened in the approval center.
  CURRENT_MODAL_EVENT_NAME: 'always',
};

const patterns = Object.keys(storageRetentionRules).filter(key => key.endsWith('*'));

export function getStorageRetentionRule(key: string): StorageRetentionRule {
  const pattern = patterns.find(candidate => key.startsWith(candidate.slice(0, -1)));
  return storageRetentionRules[pattern ?? key] ?? 'next user';
}
