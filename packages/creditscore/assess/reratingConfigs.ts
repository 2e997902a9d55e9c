/*
 * Describes the two ways to submit a changed score, so that a caller can run either through the
 * same members. getBody combines the stored assessment with the fields from useRuleFormSerializer.
 * requiresApproval decides from the rule, and for an appeal also from its status, whether the
 * approval described by the nodes and titles is due.
 */
import type { AssessDetail } from '../service/assessments';
import { AppealStatusEnum, type AssessOperate } from '../service/codes';
import { evaluationApprovalCodes } from '../service/keys';
import type { RuleDetail } from '../service/ruleRecords';
import type { useRuleFormSerializer } from './useRuleFormSerializer';

type RuleFields = ReturnType<ReturnType<typeof useRuleFormSerializer>>;

type Rerating = {
  url: string;
  getBody: (type: AssessOperate, detail: AssessDetail, ruleFields: RuleFields) => object;
  requiresApproval: (rule: RuleDetail, detail: AssessDetail) => boolean;
  nodes: (typeof evaluationApprovalCodes)[keyof typeof evaluationApprovalCodes];
  approvalTitle: string;
  /** First part of the approval's title. The names of the rule and the supplier follow. */
  approvalSubject: string;
};

/** Configuration for changing the score of an assessment that was returned for editing. */
const assessment: Rerating = {
  url: '/assess/v1/assessResult/edit',
  // Fields are picked by name, so others of the stored assessment, such as its attachmentDtos,
  // stay out of the request. `ruleFields` comes last and would win over a field of the same name.
  getBody: (type, detail, ruleFields) => ({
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
    ...ruleFields,
  }),
  requiresApproval: rule => Boolean(rule.rateApproveFlag),
  nodes: evaluationApprovalCodes.assessment,
  approvalTitle: '评分审批',
  approvalSubject: '评分结果审批：',
};

/** Configuration for responding to an appeal with a new score. The request has different field names. */
const appeal: Rerating = {
  url: '/assess/v1/assessResult/editAppeal',
  // creditResultVo and explain are taken out first so that they are sent only under their new
  // names. appealUpdated is true for a score of 85 against a stored 80, and false for 80 against
  // 80.
  getBody: (operateType, detail, { creditResultVo, explain, ...ruleFields }) => ({
    appealUpdated: ruleFields.score !== detail.score,
    creditResultVoList: creditResultVo,
    explainReason: explain,
    newResultId: detail.id,
    operateType,
    ...ruleFields,
  }),
  // Both dispute flags must be set, so one alone gives false.
  requiresApproval: (rule, { appealStatus }) =>
    appealStatus !== AppealStatusEnum.Dismissed && Boolean(rule.rateDisputeFlag && rule.rateDisputeApproveFlag),
  nodes: evaluationApprovalCodes.appeal,
  approvalTitle: '申诉审批',
  approvalSubject: '申诉结果审批：',
};

export const reratingConfigs = { assessment, appeal };
