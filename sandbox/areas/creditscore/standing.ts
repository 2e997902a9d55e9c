import type { Account } from '../../accounts';
import { getSupplierCode } from './access';
import { type Assessment, Origin } from './assessment-records';
import type { Assessments } from './assessments';
import { getDimensionCode, getRule, PERFORMANCE } from './rules';

/** Dimensions of the supplier score, with the maximum number of points for each. */
const dimensions = [
  { name: '产品质量', mark: 30 },
  { name: '供货及时性', mark: 25 },
  { name: '安全文明', mark: 15 },
  { name: '售后服务', mark: 15 },
  { name: '资料管理', mark: 15 },
].map(dimension => ({ ...dimension, code: getDimensionCode(dimension.name) }));

const oneDecimal = (number: number) => Math.round(number * 10) / 10;

/**
 * Whether the purchaser scored the assessment by a rule of this type. Bonuses that suppliers apply for are excluded.
 */
export const isScoredByPurchaser =
  (type: number) =>
  ({ ruleId, origin }: Assessment) =>
    getRule(ruleId)?.ruleType === type && origin !== Origin.SUPPLIER;

export const getAverageScore = (assessments: Assessment[]) =>
  assessments.length > 0
    ? oneDecimal(assessments.reduce((sum, { score }) => sum + score, 0) / assessments.length)
    : undefined;

/** Returns the average score for each dimension. Dimensions without an assessment use the score from `otherScores`. */
const getDimensionScores = (assessments: Assessment[], otherScores: number[] = []) =>
  dimensions.map(({ name, mark }, index) => {
    const score = getAverageScore(assessments.filter(({ ruleId }) => getRule(ruleId)?.dimension === name));
    return score === undefined ? (otherScores[index] ?? 0) : (score * mark) / 100;
  });

const total = (scores: number[]) => oneDecimal(scores.reduce((sum, score) => sum + score, 0));

const describe = (scores: number[]) =>
  dimensions.map(({ code }, index) => ({ quotaDimensionCode: code, score: oneDecimal(scores[index]) }));

/** Returns a supplier's total score and its rank among all suppliers, or null if it hasn't been assessed yet. */
export function getSupplierStanding(account: Account, assessments: Assessments) {
  const scored = assessments.listInForce().filter(isScoredByPurchaser(PERFORMANCE));
  const getScoredBySupplier = (code: string) => scored.filter(({ supplierCode }) => supplierCode === code);
  const own = getSupplierCode(account);
  if (getScoredBySupplier(own).length === 0) return null;

  const averageScores = getDimensionScores(scored.filter(({ supplierCode }) => supplierCode !== own));
  const scores = getDimensionScores(getScoredBySupplier(own), averageScores);
  const codes = [...new Set(scored.map(({ supplierCode }) => supplierCode))];
  const place = codes.filter(
    code => total(getDimensionScores(getScoredBySupplier(code), averageScores)) >= total(scores),
  ).length;
  return {
    score: total(scores),
    avgScore: total(averageScores),
    ranking: Math.round((place / codes.length) * 100),
    resultCount: assessments.listVisible(account).length,
    quotaDimension: dimensions.map(({ code, name, mark }) => ({
      quotaDimensionCode: code,
      quotaDimensionName: name,
      quotaDimensionScore: mark,
    })),
    dimensionScore: describe(scores),
    avgDimensionScore: describe(averageScores),
  };
}
