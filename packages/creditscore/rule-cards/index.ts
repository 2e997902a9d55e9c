export { RuleCardList, type RuleCardQuery } from './RuleCardList';
export { type RuleCards, useRuleCards } from './useRuleCards';
