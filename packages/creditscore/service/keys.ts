/**
 * Event that is emitted after an assessment or appeal has changed. Other apps that use this package listen for it to
 * reload their own lists. If the event contains a record ID, open pages that still show the old record close or hide
 * their buttons.
 */
export const KEY_REFRESH_APPEAL_LIST = 'KEY_REFRESH_APPEAL_LIST';
/**
 * Event that is emitted after a supplier has applied for bonus points or appealed against a result. Other apps that use
 * this package listen for it to reload their own lists.
 */
export const KEY_REFRESH_ASSESS_LIST = 'KEY_REFRESH_ASSESS_LIST';
/**
 * Event that is emitted when the purchaser opens the assessment lists. Other apps that use this package listen for it
 * to reload their own lists.
 */
export const KEYS_REFRESH_CREDIT_SCORE_LIST = 'KEYS_REFRESH_CREDIT_SCORE_LIST';
export const KEY_ORG_CHANGE = 'KEY_ORG_CHANGE';
export const KEY_CHOOSE_PROJECT = 'KEY_CHOOSE_PROJECT';

/**
 * Storage key prefixes for the values that the user selected last in the assessment forms, such as the organisation.
 * The full key ends with `_` and the user's `sysNo`.
 */
export const KEYS_ASSESS_INFO_CREDIT = 'KEYS_ASSESS_INFO_CREDIT';
export const KEYS_ASSESS_INFO_PERFORMANCE = 'KEYS_ASSESS_INFO_PERFORMANCE';

/** Storage key prefix for submitted assessments whose approval may not have started yet. */
export const KEYS_OPEN_SUBMISSIONS = 'KEYS_OPEN_SUBMISSIONS';

/** Codes that tell the approval center what is being approved: an assessment or a supplier's appeal. */
export const KEYS_PURCHASER_APPROVAL = 'QUESSA_PURCHASER_EVALUATION_AUDIT';
export const KEYS_SUPPLIER_APPROVAL = 'QUESSA_SUPPLIER_APPEAL_AUDIT';

/** Codes for approving assessments and appeals, in the approval center and in the older approval flow. */
export const evaluationApprovalCodes = {
  assessment: { center: KEYS_PURCHASER_APPROVAL, flow: '10001' },
  appeal: { center: KEYS_SUPPLIER_APPROVAL, flow: '10003' },
} as const;

/** Keys of the user's permissions. The app only uses them to hide actions that the service would reject. */
export const PermissionKeys = {
  edit: 'quessa_evaluation-manage_edit',
  list: 'quessa_evaluation-manage_list',
  delete: 'quessa_evaluation-manage_delete',
  confirm: 'quessa_evaluation-manage_confirm',
  dataBoard: 'quessa_evaluation-result_protection-realtime',
  projectScore: 'quessa_regular-evaluate_project-score',
  companyScore: 'quessa_regular-evaluate_organization-score',
} as const;

/** Storage key for the code lists of the evaluation service. */
export const KEYDICTIONARY = 'KEYDICTIONARY';
