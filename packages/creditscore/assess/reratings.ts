/*
 * Holds one entry for each way to write a new score, both of the same shape, so calling code can
 * use either without telling them apart. bodyOf merges the stored assessment with the result of
 * useJudgementBody, and asksApproval tells whether that write needs an approval under the entry's
 * nodes and titles.
 */
import type { AssessDetail } from '../service/assessments';
import { AppealStatusEnum, type AssessOperate } from '../service/codes';
import { approvalNodes } from '../service/keys';
import type { RuleDetail } from '../service/ruleRecords';
import type { useJudgementBody } from './judgementBody';

/**
 * Derived from the function that the hook returns, so renaming creditResultVo or explain there
 * becomes a type error in the appeal's destructuring.
 */
type JudgementBody = ReturnType<ReturnType<typeof useJudgementBody>>;

type Rerating = {
  url: string;
  bodyOf: (type: AssessOperate, detail: AssessDetail, judgement: JudgementBody) => object;
  asksApproval: (rule: RuleDetail, detail: AssessDetail) => boolean;
  nodes: (typeof approvalNodes)[keyof typeof approvalNodes];
  approvalTitle: string;
  /** Before the names of rule and supplier. */
  approvalSubject: string;
};

/** An assessment that has come back is written once more. */
const assessment: Rerating = {
  url: '/assess/v1/assessResult/edit',
  bodyOf: (type, detail, judgement) => ({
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
  }),
  asksApproval: rule => Boolean(rule.rateApproveFlag),
  nodes: approvalNodes.assessment,
  approvalTitle: '评分审批',
  approvalSubject: '评分结果审批：',
};

/** An appeal is answered with a score, and calls some of it otherwise. */
const appeal: Rerating = {
  url: '/assess/v1/assessResult/editAppeal',
  // The rest still holds score, engineOutputScore, ruleAttrs and attachments, which keep their
  // names here. The score has been through Number, and a NaN differs from every stored value, so
  // appealUpdated would be true for it.
  bodyOf: (operateType, detail, { creditResultVo, explain, ...judgement }) => ({
    appealUpdated: judgement.score !== detail.score,
    creditResultVoList: creditResultVo,
    explainReason: explain,
    newResultId: detail.id,
    operateType,
    ...judgement,
  }),
  // The status comes first: a dismissed appeal gives false whatever the rule's flags say.
  asksApproval: (rule, { appealStatus }) =>
    appealStatus !== AppealStatusEnum.Dismissed && Boolean(rule.rateDisputeFlag && rule.rateDisputeApproveFlag),
  nodes: approvalNodes.appeal,
  approvalTitle: '申诉审批',
  approvalSubject: '申诉结果审批：',
};

export const reratings = { assessment, appeal };
