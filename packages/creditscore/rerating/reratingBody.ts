/*
 * Builds the request bodies for submitting a new judgement of an existing assessment, either as an
 * edit or as an answer to an appeal. An edit repeats the identifying fields of the assessment and
 * spreads the judgement last, so the judgement wins where names coincide. An appeal sends no such
 * fields besides the ID, and sets `appealUpdated` by strict comparison: 80 against 80 gives false,
 * 75 against 80 gives true.
 */
import type { AssessDetail } from '../assessments';
import type { AssessOperate } from '../codes';
import type { useJudgementBody } from '../submission';

/**
 * `useJudgementBody` returns a function, so the outer `ReturnType` unwraps the body which that
 * function builds.
 */
type JudgementBody = ReturnType<ReturnType<typeof useJudgementBody>>;

/** An assessment that is written again. */
export const editBody = (type: AssessOperate, detail: AssessDetail, judgement: JudgementBody) => ({
  type,
  id: detail.id,
  businessType: detail.businessType,
  organizationCode: detail.organizationCode,
  organizationName: detail.organizationName,
  projectCode: detail.projectCode,
  projectName: detail.projectName,
  areaCode: detail.areaCode,
  areaName: detail.areaName,
  categoryCode: detail.categoryCode,
  categoryName: detail.categoryName,
  supplierCode: detail.supplierCode,
  supplierName: detail.supplierName,
  ruleId: detail.ruleId,
  ruleType: detail.ruleType,
  ...judgement,
});

/** The same as the answer to an appeal, which calls some of it otherwise. */
export const appealBody = (
  operateType: AssessOperate,
  detail: AssessDetail,
  { attachments, creditResultVo, engineOutputScore, explain, ruleAttrs, score }: JudgementBody,
) => ({
  appealUpdated: score !== detail.score,
  attachments,
  creditResultVoList: creditResultVo,
  engineOutputScore,
  explainReason: explain,
  newResultId: detail.id,
  operateType,
  ruleAttrs,
  score,
});
