export {
  type AttrOption,
  calcRuleAttrValue,
  isEntered,
  optionsOf,
  ruleAttr2ruleParamDto,
  ruleParamDto2ruleAttr,
  verificationRuleAttr,
} from './attributes';
export { DimensionMenu } from './DimensionMenu';
export { RuleDefinitionTip } from './RuleDefinitionTip';
export type * from './ruleRecords';
export {
  calcCreditBehaviours,
  calcRuleScoreInputValue,
  calcRuleSocreRange,
  calcScore,
  ruleSocre2submitCreditResultVo,
  updateRuleScore,
  verificationRuleSocre,
} from './score';
export { isOwnDimension, useRuleDimensions } from './useRuleDimensions';
export { NO_SCORE, useRuleEngine } from './useRuleEngine';
export { useRuleList } from './useRuleList';
