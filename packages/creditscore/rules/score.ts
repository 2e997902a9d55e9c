import { ParamScoreTypeEnum, RuleSubtypeEnum } from '../service/codes';
import type { CreditResultVo, RuleScore, RuleScoreItem } from '../service/ruleRecords';

/** `tableTypeCode` of scores and of credit behaviours. */
const SCORE = 2;
const BEHAVIOUR = 3;
const behaviours = [BEHAVIOUR, 4];

const { credit, performance } = RuleSubtypeEnum;
const { formula, fixed, option, range } = ParamScoreTypeEnum;

/** Warnings bring rows of the same form, which aren't scores. */
const isJudgement = ({ ruleSubtypeCode }: RuleScore) => ruleSubtypeCode === credit || ruleSubtypeCode === performance;

const judgementsIn = (scores: RuleScore[] = []) => scores.filter(isJudgement).flatMap(({ score }) => score ?? []);

/** The row that holds the score, unless the rule has none for what was entered. */
export const calcScore = (scores?: RuleScore[]) =>
  judgementsIn(scores).find(({ tableTypeCode }) => tableTypeCode === SCORE);

/** What was chosen or typed, where the rule leaves the score open. */
export function chosenScore(scores?: RuleScore[]) {
  const row = calcScore(scores);
  if (row?.typeCode === option || row?.typeCode === range) return row.dynamicValue;
}

/** The score to submit. */
export function calcRuleScoreInputValue(scores?: RuleScore[]) {
  const row = calcScore(scores);
  return row?.typeCode === fixed || row?.typeCode === formula ? row.value : chosenScore(scores);
}

/** The bounds of "60至100", which stand in either order. A text of another form has no bounds. */
export function calcRuleSocreRange(text: string | number) {
  const [one, other] = String(text).split('至').map(Number);
  return { min: Math.min(one, other), max: Math.max(one, other) };
}

/** Whether the score is there, or has been chosen or typed as the rule allows. */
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

/** Sets the score that was chosen or typed. */
export function updateRuleScore(scores: RuleScore[], dynamicValue: string): RuleScore[] {
  const typeCode = calcScore(scores)?.typeCode;
  return scores.map(entry => {
    if (!isJudgement(entry)) return entry;
    const score = entry.score?.map(row =>
      row.tableTypeCode === SCORE && row.typeCode === typeCode ? { ...row, dynamicValue } : row,
    );
    return { ...entry, score };
  });
}

/** A new score with what was chosen or typed for the one before, if that still fits. */
export function keepChosen(scores: RuleScore[], chosen?: string) {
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
  judgementsIn(scores)
    .filter(({ tableTypeCode }) => tableTypeCodes.includes(tableTypeCode))
    .map(({ value, ruleComment }) => ({ creditType: Number(value), ruleComment }));

/** The behaviours that users are shown before the score is written. */
export const calcCreditBehaviours = (scores: RuleScore[] = []) =>
  ruleSocre2submitCreditResultVo(scores, [BEHAVIOUR]) ?? [];
