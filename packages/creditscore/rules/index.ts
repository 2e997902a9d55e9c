export {
  type AttrOption,
  calcRuleAttrValue,
  isEntered,
  optionsOf,
  ruleAttr2ruleParamDto,
  ruleParamDto2ruleAttr,
  verificationRuleAttr,
} from './attributes';
export type * from './ruleRecords';
export {
  calcRuleScoreInputValue,
  calcRuleSocreRange,
  calcScore,
  ruleSocre2submitCreditResultVo,
  updateRuleScore,
  verificationRuleSocre,
} from './score';
export { NO_SCORE, useRuleEngine } from './useRuleEngine';
