export const AttachmentType = { Image: 0, Video: 1 } as const;

/**
 * Rule types. A rule scores either a supplier's credit or its performance. The two warning types only raise warnings.
 */
export const RuleSubtypeEnum = { credit: 11, performance: 12, creditWarning: 22, performanceWarning: 23 } as const;

/** Operation on an assessment: save it as a draft, publish it directly, or submit it for approval. */
export const AssessOperateEnum = { save: 1, publish: 2, submit: 3 } as const;
export type AssessOperate = (typeof AssessOperateEnum)[keyof typeof AssessOperateEnum];

/** Value of `assessOrigin` for assessments that are entered manually. */
export const ASSESS_ORIGIN_MANUAL = 2;

/** How a rule determines the score: calculated, fixed, selected from several options, or entered within a range. */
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

/** Input types of rule attributes. */
export const ParamTypeEnum = {
  _pullDown: 10,
  _integer: 20,
  _float: 30,
  _date: 40,
  _percentage: 50,
  _text: 60,
} as const;

/** How an assessment was created. */
export const BusinessTypeEnum = { systemAcquisition: 1, buyerInput: 2, supplierInput: 3, appeal: 4 } as const;

/** Assessment statuses that the home screen shows counts for. */
export const OMBRISKAssessEnum = { draft: 10, unConfirm: 20, unSubmit: 50 } as const;
