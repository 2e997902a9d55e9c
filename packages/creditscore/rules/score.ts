import { ParamScoreTypeEnum, RuleSubtypeEnum } from '../service/codes';
import type { CreditResultVo, RuleScore, RuleScoreItem } from '../service/ruleRecords';

/** Values of `tableTypeCode` for scores and credit behaviours. */
const SCORE = 2;
const BEHAVIOUR = 3;
const behaviours = [BEHAVIOUR, 4];

const { credit, performance } = RuleSubtypeEnum;
const { formula, fixed, option, range } = ParamScoreTypeEnum;

/** Whether the entry contains a score. Entries of warning rules have the same format, but no score. */
const hasScore = ({ ruleSubtypeCode }: RuleScore) => ruleSubtypeCode === credit || ruleSubtypeCode === performance;

const getScoreItems = (scores: RuleScore[] = []) => scores.filter(hasScore).flatMap(({ score }) => score ?? []);

/** Returns the item with the score, or undefined if the rule has no score for the entered values. */
export const calcScore = (scores?: RuleScore[]) =>
  getScoreItems(scores).find(({ tableTypeCode }) => tableTypeCode === SCORE);

/** Returns the score that the user has selected or entered. Undefined if the rule determines the score itself. */
export function getSelectedScore(scores?: RuleScore[]) {
  const row = calcScore(scores);
  if (row?.typeCode === option || row?.typeCode === range) return row.dynamicValue;
}

/** Returns the score to submit with the assessment. */
export function calcRuleScoreInputValue(scores?: RuleScore[]) {
  const row = calcScore(scores);
  return row?.typeCode === fixed || row?.typeCode === formula ? row.value : getSelectedScore(scores);
}

/**
 * Parses a score range such as "60至100", whose bounds may be in either order. Returns NaN for both if the format is
 * invalid.
 */
export function calcRuleSocreRange(text: string | number) {
  const [one, other] = String(text).split('至').map(Number);
  return { min: Math.min(one, other), max: Math.max(one, other) };
}

/**
 * Whether there is a valid score: one that the rule has determined, or one that the user has selected or entered within
 * its limits.
 */
export function verificationRuleSocre(scores?: RuleScore[]) {
  const row = calcScore(scores);
  if (!row) return false;
  if (row.typeCode === option) return Boolean(row.dynamicValue);
  return row.typeCode !== range || isWithin(row);
}

function isWithin({ dynamicValue = '', value }: RuleScoreItem) {
  const score = Number(dynamicValue);
  const { min, max } = calcRuleSocreRange(value);
  return dynamicValue.trim() !== '' && !Number.isNaN(score) && !(score < min || score > max);
}

/** Returns a copy of the scores, with the score that the user has selected or entered. */
export function updateRuleScore(scores: RuleScore[], dynamicValue: string): RuleScore[] {
  const typeCode = calcScore(scores)?.typeCode;
  return scores.map(entry => {
    if (!hasScore(entry)) return entry;
    const score = entry.score?.map(row =>
      row.tableTypeCode === SCORE && row.typeCode === typeCode ? { ...row, dynamicValue } : row,
    );
    return { ...entry, score };
  });
}

/** Applies the user's previous choice to newly calculated scores, if the rule still allows it. */
export function restoreSelectedScore(scores: RuleScore[], chosen?: string) {
  if (!chosen) return scores;
  const row = calcScore(scores);
  const isOffered = row?.typeCode !== option || String(row.value).split(',').includes(chosen);
  const kept = updateRuleScore(scores, chosen);
  return isOffered && verificationRuleSocre(kept) ? kept : scores;
}

export const ruleSocre2submitCreditResultVo = (
  scores?: RuleScore[],
  tableTypeCodes = behaviours,
): CreditResultVo[] | undefined =>
  scores &&
  getScoreItems(scores)
    .filter(({ tableTypeCode }) => tableTypeCodes.includes(tableTypeCode))
    .map(({ value, ruleComment }) => ({ creditType: Number(value), ruleComment }));

/** Returns the credit behaviours that the form shows before the assessment is saved. */
export const getCreditBehavioursFromScores = (scores: RuleScore[] = []) =>
  ruleSocre2submitCreditResultVo(scores, [BEHAVIOUR]) ?? [];
