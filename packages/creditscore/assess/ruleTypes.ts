/*
 * Pairs the labels for performance and credit with their RuleSubtypeEnum values as rule type
 * options.
 */
import { RuleSubtypeEnum } from '../service/codes';
import { createRuleTypeOption } from '../service/useDictionary';

export const performanceRuleTypeOption = createRuleTypeOption('履约评价', RuleSubtypeEnum.performance);
export const creditRuleTypeOption = createRuleTypeOption('信用评价', RuleSubtypeEnum.credit);
