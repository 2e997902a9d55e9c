import { RuleSubtypeEnum } from '../service/codes';
import type { DictItem } from '../service/useDictionary';

const ruleType = (label: string, value: number): DictItem => ({ label, type: 'RuleSubtypeEnum', value });

export const performanceRules = ruleType('履约评价', RuleSubtypeEnum.performance);
export const creditRules = ruleType('信用评价', RuleSubtypeEnum.credit);
