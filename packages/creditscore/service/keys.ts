/**
 * Tells other apps' lists that assessments or appeals have changed; those here follow by themselves. Where it names a
 * record, an open page that shows the record as it was closes, or offers nothing more.
 */
export const KEY_REFRESH_APPEAL_LIST = 'KEY_REFRESH_APPEAL_LIST';
/** Tells other apps' lists of results that the supplier has applied for bonus points or appealed. */
export const KEY_REFRESH_ASSESS_LIST = 'KEY_REFRESH_ASSESS_LIST';
/** Tells them that the purchaser has come to the lists of records. */
export const KEYS_REFRESH_CREDIT_SCORE_LIST = 'KEYS_REFRESH_CREDIT_SCORE_LIST';
export const KEY_ORG_CHANGE = 'KEY_ORG_CHANGE';
export const KEY_CHOOSE_PROJECT = 'KEY_CHOOSE_PROJECT';

/** Beginnings of the keys of what a user assessed last; `_` and the user's `sysNo` follow. */
export const KEYS_ASSESS_INFO_CREDIT = 'KEYS_ASSESS_INFO_CREDIT';
export const KEYS_ASSESS_INFO_PERFORMANCE = 'KEYS_ASSESS_INFO_PERFORMANCE';

/** Beginning of the key of the submissions whose approval hasn't begun, as far as the phone knows. */
export const KEYS_OPEN_SUBMISSIONS = 'KEYS_OPEN_SUBMISSIONS';

/** Node codes by which the approval center knows what is approved. */
export const KEYS_PURCHASER_APPROVAL = 'QUESSA_PURCHASER_EVALUATION_AUDIT';
export const KEYS_SUPPLIER_APPROVAL = 'QUESSA_SUPPLIER_APPEAL_AUDIT';

/** The same, with the codes that the older flow has for it. */
export const approvalNodes = {
  assessment: { center: KEYS_PURCHASER_APPROVAL, flow: '10001' },
  appeal: { center: KEYS_SUPPLIER_APPROVAL, flow: '10003' },
} as const;

/** What a user may do. The service decides; the app only hides what would be refused. */
export const FunctionKeys = {
  edit: 'quessa_evaluation-manage_edit',
  list: 'quessa_evaluation-manage_list',
  delete: 'quessa_evaluation-manage_delete',
  confirm: 'quessa_evaluation-manage_confirm',
  dataBoard: 'quessa_evaluation-result_protection-realtime',
  projectScore: 'quessa_regular-evaluate_project-score',
  companyScore: 'quessa_regular-evaluate_organization-score',
} as const;

/** Where the platform's lists of options are kept on the phone. */
export const KEYDICTIONARY = 'KEYDICTIONARY';
