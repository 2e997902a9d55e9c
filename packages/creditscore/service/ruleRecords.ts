/** A rule that an assessment can follow. */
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
  /** What the rule means. */
  comment?: string;
  ruleCode: string;
  rateDimensionName?: string;
  /** An assessment by this rule needs approval. */
  rateApproveFlag?: boolean | number;
  rateDisputeFlag?: boolean | number;
  rateDisputeApproveFlag?: boolean | number;
  attrs?: RuleAttr[];
};

/** A fact that a rule judges by. */
export type RuleAttr = {
  ruleId: number;
  attrCode: string;
  attrName: string;
  /** One of `ParamTypeEnum`. */
  attrType: number;
  attrValueType: number;
  /** 20 when the purchaser enters it; the system knows the others. */
  attrAcquireType: number;
  attrMandatoryFlag?: boolean | number;
  attrUnit?: number | string;
  /** The options of a pull-down, as JSON. */
  attrValueScope?: string;
  /** What was entered. */
  dynamicValue?: string;
};

/** An attribute's value as an assessment keeps it. */
export type RuleParamDto = { ruleId: number; attrValueKey: string; attrValueInput: string };

/** What the engine answers for one kind of rule. */
export type RuleScore = { ruleSubtypeCode: number; score: RuleScoreItem[] };

export type RuleScoreItem = {
  /** 2 is a score, 3 and 4 are credit behaviours. */
  tableTypeCode: number;
  /** For scores one of `ParamScoreTypeEnum`. */
  typeCode?: number;
  value: string | number;
  /** The score that was chosen or typed. */
  dynamicValue?: string;
  ruleComment?: string;
};

/** A credit behaviour that an assessment results in. */
export type CreditResultVo = { creditType: number; ruleComment?: string };

/** A file as the service keeps it, by its path on the platform's host. */
export type AttachmentDto = { fileName: string; fileUrl: string };
