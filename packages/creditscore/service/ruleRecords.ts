/** Scoring rule, as a row in the list of rules to select from. */
export type RuleRow = {
  ruleId: number;
  ruleName: string;
  ruleComment?: string;
  ruleType: number;
  ruleTypeDesc?: string;
  dimension?: string;
  cycle?: number;
  cycleDesc?: string;
  selectRatingRuleVo?: RuleDetail;
};

export type RuleDetail = {
  id: number;
  ruleName: string;
  /** Definition of the rule, for users to read. */
  comment?: string;
  ruleCode: string;
  rateDimensionName?: string;
  /** Whether assessments by this rule need approval. */
  rateApproveFlag?: boolean | number;
  rateDisputeFlag?: boolean | number;
  rateDisputeApproveFlag?: boolean | number;
  attrs?: RuleAttr[];
};

/** Input value that a rule needs to calculate the score. */
export type RuleAttr = {
  ruleId: number;
  attrCode: string;
  attrName: string;
  /** Input type, one of `ParamTypeEnum`. */
  attrType: number;
  attrValueType: number;
  /** 20 if the purchaser enters the value. Otherwise the system provides it. */
  attrAcquireType: number;
  attrMandatoryFlag?: boolean | number;
  attrUnit?: number | string;
  /** Options of a dropdown, as a JSON string. */
  attrValueScope?: string;
  /** Value that the purchaser has entered. */
  dynamicValue?: string;
};

/** Value of a rule attribute, as stored with an assessment. */
export type RuleParamDto = { ruleId: number; attrValueKey: string; attrValueInput: string };

/** Scoring result for one rule type, as returned by the service. */
export type RuleScore = { ruleSubtypeCode: number; score: RuleScoreItem[] };

export type RuleScoreItem = {
  /** Type of the entry: 2 is a score, 3 and 4 are credit behaviours. */
  tableTypeCode: number;
  /** One of `ParamScoreTypeEnum`. Only set if the entry is a score. */
  typeCode?: number;
  value: string | number;
  /** Score that the user has selected or entered. */
  dynamicValue?: string;
  ruleComment?: string;
};

/** Credit behaviour that an assessment records for the supplier. */
export type CreditResultVo = { creditType: number; ruleComment?: string };

/** Attachment, as stored by the service. `fileUrl` is a path on the platform's host. */
export type AttachmentDto = { fileName: string; fileUrl: string };
