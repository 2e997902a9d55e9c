/** The numbers that the evaluation service sends and expects. */

export const AttachmentType = { Image: 0, Video: 1 } as const;

/** A rule judges credit or performance; the warning kinds only raise warnings. */
export const RuleSubtypeEnum = { credit: 11, performance: 12, creditWarning: 22, performanceWarning: 23 } as const;

/** What writing an assessment does with it: keep a draft, publish it as it is, or send it into approval. */
export const AssessOperateEnum = { save: 1, publish: 2, submit: 3 } as const;
export type AssessOperate = (typeof AssessOperateEnum)[keyof typeof AssessOperateEnum];

/** The `assessOrigin` of what is entered by hand. */
export const BY_HAND = 2;

/** How a rule arrives at a score: computed, fixed, one of several, or typed within bounds. */
export const ParamScoreTypeEnum = { formula: 10, fixed: 20, option: 30, range: 40 } as const;

export const AppealStatusEnum = {
  Effectived: 10,
  AwaitSubmit: 20,
  AwatiConfirm: 30,
  Rejected: 40,
  Processing: 50,
  Dismissed: 60,
  AppealSuccess: 70,
} as const;

export const AssessStatusEnum = {
  Draft: 10,
  AwatiConfirm: 20,
  Effectived: 30,
  Rejected: 40,
  AwaitSubmit: 50,
  Approvaling: 60,
  Dismissed: 70,
  Invalid: 80,
} as const;

/** How a rule's attribute is entered. */
export const ParamTypeEnum = {
  _pullDown: 10,
  _integer: 20,
  _float: 30,
  _date: 40,
  _percentage: 50,
  _text: 60,
} as const;

/** Where an assessment comes from. */
export const BusinessTypeEnum = { systemAcquisition: 1, buyerInput: 2, supplierInput: 3, appeal: 4 } as const;

/** What the home counts. */
export const OMBRISKAssessEnum = { draft: 10, unConfirm: 20, unSubmit: 50 } as const;
