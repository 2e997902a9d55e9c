/** Until the sign-in ends, until somebody else signs in, or as long as the app is installed. */
export type KeptUntil = 'sign-out' | 'next user' | 'always';

/**
 * All that the app's key-value store keeps on the phone. A key ending in "*" stands for all that begin so. What is missing
 * here counts as the user's own, so that it never shows to the next one.
 */
export const kept: Record<string, KeptUntil> = {
  // The tokens of the sign-in; the second pair is that of other apps with the approval center.
  KEYS_USER_TOKEN: 'sign-out',
  USER_TOKEN: 'sign-out',
  USER_OSTREL_TOKEN: 'sign-out',
  // Who is signed in, as the app, the evaluation and the approval center know them.
  KEYS_USER_INFO: 'sign-out',
  CREDIT_SCORE_KEYS_USER_INFO: 'sign-out',
  KV_KEY_USER_INFO_CENTER_V2: 'sign-out',
  KEYS_MERCHANT_PORTAL_CATEGORY: 'sign-out',

  // What the user may open, and the code of the user's organisation.
  KEYS_USSER_MENU: 'next user',
  ORGANIZATION_MERRIDAN_CODE: 'next user',
  // Who has to authorise the company's agreement, and which of the two notices about it shows.
  KEYS_AGREEMENT_AUTH_DATA: 'next user',
  KEYS_AUTH_VISIBLE: 'next user',
  KEYS_LEGAL_PERSON_AUTH_VISIBLE: 'next user',
  // Figures of the company, its qualifications' types and the partner apps that it is bound to.
  'KEY_HOME_BUSSINESSDATA*': 'next user',
  KEYS_ENTERPRISE_ASSETS: 'next user',
  APP_THIRD_BIND_INFO: 'next user',
  // All apps of the workbench, and the user's own.
  WORKBENCH_APP_LIST: 'next user',
  WORKBENCH_MY_APP_LIST: 'next user',
  // Answers that http2 keeps.
  'hqc2_*': 'next user',

  // What the user of this phone has agreed to, seen or set, whoever signs in.
  KEY_PRIVACY_AGREE: 'always',
  KEY_GUIDE_READ: 'always',
  KEY_SETTINGS_RECOMMEND_SWITCH: 'always',
  KEY_UPGRADE_NOT_DISPLAY_VERSION: 'always',
  theme: 'always',
  // What was searched for among evaluations, whoever it was.
  KEYS_COMPANY_SEARCH_VALUE: 'always',
  KEYS_PROJECT_SEARCH_VALUE: 'always',
  // Each user's own, whose number ends the key: filters of suppliers to assess, what was assessed last, and assessments
  // whose approval could not be launched.
  'apponit_list_filter_key_*': 'always',
  'credit_list_filter_key_*': 'always',
  'KEYS_ASSESS_INFO_*': 'always',
  'KEYS_OPEN_SUBMISSIONS_*': 'always',
  // Traces of the last user's names.
  KEY_LAST_USER: 'always',
  // The device's own number in a browser, the chosen environment, and how far the engine for web pages is installed.
  'device-id': 'always',
  'runtime-environment': 'always',
  x5_tbs_storage: 'always',
  // What the platform configures for everybody, and names of codes.
  'kelbrin-common-config': 'always',
  KEYDICTIONARY: 'always',
  RUNPLATFORM: 'always',
  // The sheet that the approval center has opened last.
  CURRENT_MODAL_EVENT_NAME: 'always',
};

const beginnings = Object.keys(kept).filter(key => key.endsWith('*'));

export function keptUntil(key: string): KeptUntil {
  const beginning = beginnings.find(one => key.startsWith(one.slice(0, -1)));
  return kept[beginning ?? key] ?? 'next user';
}
