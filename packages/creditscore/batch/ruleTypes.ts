/*
 * Builds the dictionary entries for the performance and credit rule subtypes, each with its label.
 */
import { RuleSubtypeEnum } from '../codes';
import type { DictItem } from '../user';

const ruleType = (label: string, value: number): DictItem => ({ label, type: 'RuleSubtypeEnum', value });

export const performanceRules = ruleType('履约评价', RuleSubtypeEnum.performance);
export const creditRules = ruleType('信用评价', RuleSubtypeEnum.credit);
