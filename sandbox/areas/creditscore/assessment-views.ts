/*
 * Turns a stored assessment into the two shapes sent to clients: a short row for lists and a full
 * object for the detail screen. Both look up the rule by `ruleId` and read it with optional
 * chaining, so a missing rule leaves its fields undefined. An appeal lives on a separate
 * assessment: the row looks it up itself, while the detail takes it as an argument. Neither
 * function changes the record.
 */
import { AppealStatus, type Assessment, type Decision, Status, usesApprovalCenter } from './assessment-records';
import type { Assessments } from './assessments';
import { getLabel } from './dictionary';
import { getRule } from './rules';

/**
 * Joins the flags into digits by position, so a draft without an appeal becomes "11000". Clients
 * read the positions, so the order of the arguments matters.
 */
const flags = (...allowed: boolean[]) => allowed.map(Number).join('');

/** Formats an assessment as a row of the purchaser's lists. */
export function summariseAssessment(assessment: Assessment, assessments: Assessments) {
  const { id, status, origin } = assessment;
  // Once an appeal exists, its status rather than the assessment's own decides the first and third
  // digits of `button`.
  const appeal = assessments.findAppeal(id)?.appeal;
  const rule = getRule(assessment.ruleId);
  const isDraft = status === Status.DRAFT;
  // The wide element type lets `includes` accept any status.
  const editable: number[] = [Status.DRAFT, Status.AWAITS_SUBMISSION, Status.DISMISSED];

  return {
    id,
    uniqueId: id,
    supplierName: assessment.supplierName,
    status,
    statusDesc: getLabel('AssessStatusEnum', status),
    appealFlag: appeal !== undefined,
    appealStatus: appeal?.status,
    appealStatusDesc: getLabel('AppealStatusEnum', appeal?.status),
    ruleName: rule?.ruleName,
    ruleComment: rule?.ruleComment,
    cycleDesc: rule?.cycleDesc,
    projectName: assessment.projectName,
    businessTypeDesc: getLabel('BusinessTypeEnum', origin),
    score: assessment.score,
    createUserName: assessment.author.name,
    button: flags(
      appeal ? appeal.status === AppealStatus.AWAITS_SUBMISSION : editable.includes(status),
      isDraft,
      appeal ? appeal.status === AppealStatus.AWAITS_CONFIRMATION : status === Status.AWAITS_CONFIRMATION,
      !isDraft,
      appeal !== undefined,
    ),
  };
}

/**
 * Without a decision this gives undefined, so the detail carries no empty decision object.
 */
const describeDecision = (decision?: Decision) =>
  decision && {
    dealUserName: decision.by,
    dealDate: decision.time,
    dealComments: decision.comment,
    hasPass: decision.isPassed,
  };

/** Formats an assessment for its detail screen, including the related appeal. */
export function getAssessmentDetail(assessment: Assessment, appealAgainst?: Assessment['appeal']) {
  // The assessment's own appeal wins; `appealAgainst` is used only when that is undefined. Fields
  // named here stay out of `content`, which keeps `writer` out of the result and stops renamed
  // fields from appearing twice.
  const {
    id,
    status,
    origin,
    author,
    writer,
    time,
    decision,
    appeal = appealAgainst,
    ruleAttrs,
    creditResultVo,
    explain,
    attachments,
    ...content
  } = assessment;
  const rule = getRule(assessment.ruleId);

  return {
    ...content,
    id,
    status,
    businessType: origin,
    ruleCode: rule?.selectRatingRuleVo.ruleCode,
    ruleName: rule?.ruleName,
    ruleComment: rule?.ruleComment,
    ruleType: rule?.ruleType,
    ruleTypeDesc: rule?.ruleTypeDesc,
    cycle: rule?.cycle,
    cycleDesc: rule?.cycleDesc,
    dimension: rule?.dimension,
    assessTime: time,
    assessExplain: explain,
    attachmentDtos: attachments,
    ruleParamDtos: ruleAttrs,
    creditResultVoList: creditResultVo.map(behaviour => ({
      ...behaviour,
      resultId: id,
      createTime: time,
      creditTypeDesc: getLabel('CreditTypeEnum', behaviour.creditType),
    })),
    assessUserVo: {
      organizationName: author.company,
      supplierName: author.company,
      userName: author.name,
      assessTime: time,
    },
    assessDetailAppealVo: appeal && {
      appealUserName: appeal.author.name,
      appealTel: appeal.author.phone,
      appealDate: appeal.time,
      attachmentDtos: appeal.attachments,
      appealExplain: appeal.explain,
    },
    appealStatus: appeal?.status,
    assessDetailDealVoForAppeal: describeDecision(appeal?.decision),
    assessDetailDealVoForAddScore: describeDecision(decision),
    palvexV2Audit: usesApprovalCenter(assessment),
    palvexV2SupplierAudit: usesApprovalCenter(assessment),
  };
}
