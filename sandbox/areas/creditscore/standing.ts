import type { Account } from '../../accounts';
import { supplierCodeOf } from './access';
import { type Assessment, Origin } from './assessment-records';
import type { Assessments } from './assessments';
import { dimensionCodeOf, PERFORMANCE, ruleRow } from './rules';

/** What suppliers are scored for, with the full mark of each. */
const dimensions = [
  { name: '产品质量', mark: 30 },
  { name: '供货及时性', mark: 25 },
  { name: '安全文明', mark: 15 },
  { name: '售后服务', mark: 15 },
  { name: '资料管理', mark: 15 },
].map(dimension => ({ ...dimension, code: dimensionCodeOf(dimension.name) }));

const oneDecimal = (number: number) => Math.round(number * 10) / 10;

/** Whether a purchaser has judged by a rule of this type: what a supplier applies for itself only adds points. */
export const isJudgement =
  (type: number) =>
  ({ ruleId, origin }: Assessment) =>
    ruleRow(ruleId)?.ruleType === type && origin !== Origin.SUPPLIER;

export const averageScore = (assessments: Assessment[]) =>
  assessments.length > 0
    ? oneDecimal(assessments.reduce((sum, { score }) => sum + score, 0) / assessments.length)
    : undefined;

/** The average for each dimension; `usual` stands for those that nobody has judged yet. */
const scoresFrom = (assessments: Assessment[], usual: number[] = []) =>
  dimensions.map(({ name, mark }, index) => {
    const score = averageScore(assessments.filter(({ ruleId }) => ruleRow(ruleId)?.dimension === name));
    return score === undefined ? (usual[index] ?? 0) : (score * mark) / 100;
  });

const total = (scores: number[]) => oneDecimal(scores.reduce((sum, score) => sum + score, 0));

const describe = (scores: number[]) =>
  dimensions.map(({ code }, index) => ({ quotaDimensionCode: code, score: oneDecimal(scores[index]) }));

/** How a supplier has been assessed so far, and where that puts it among the others. */
export function standingOf(account: Account, assessments: Assessments) {
  const scored = assessments.inForce().filter(isJudgement(PERFORMANCE));
  const of = (code: string) => scored.filter(({ supplierCode }) => supplierCode === code);
  const own = supplierCodeOf(account);
  if (of(own).length === 0) return null;

  const usual = scoresFrom(scored.filter(({ supplierCode }) => supplierCode !== own));
  const scores = scoresFrom(of(own), usual);
  const codes = [...new Set(scored.map(({ supplierCode }) => supplierCode))];
  const place = codes.filter(code => total(scoresFrom(of(code), usual)) >= total(scores)).length;
  return {
    score: total(scores),
    avgScore: total(usual),
    ranking: Math.round((place / codes.length) * 100),
    resultCount: assessments.listFor(account).length,
    quotaDimension: dimensions.map(({ code, name, mark }) => ({
      quotaDimensionCode: code,
      quotaDimensionName: name,
      quotaDimensionScore: mark,
    })),
    dimensionScore: describe(scores),
    avgDimensionScore: describe(usual),
  };
}
