import { RuleSubtypeEnum } from '../service/codes';
import { ruleType } from '../service/useDictionary';

export const performanceRules = ruleType('履约评价', RuleSubtypeEnum.performance);
export const creditRules = ruleType('信用评价', RuleSubtypeEnum.credit);
