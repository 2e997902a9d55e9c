import { RuleSubtypeEnum } from '../service/codes';
import { createRuleTypeItem } from '../service/useDictionary';

export const performanceRuleType = createRuleTypeItem('履约评价', RuleSubtypeEnum.performance);
export const creditRuleType = createRuleTypeItem('信用评价', RuleSubtypeEnum.credit);
