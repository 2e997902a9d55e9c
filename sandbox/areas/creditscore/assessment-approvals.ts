import { appealKind, assessmentKind } from '../approvals/flows';
import { type ApprovalSample, Status as ApprovalStatus, type Bill } from '../approvals/instances';
import { getPersonByLoginName } from '../approvals/people';
import { Node, type OlderApproval } from '../older-approvals';
import { AppealStatus, type Assessment, Status, usesApprovalCenter } from './assessment-records';
import { getRule } from './rules';

/** Status of an assessment or appeal by the status of its approval. */
const outcomes = [
  { approval: ApprovalStatus.ACTIVE, assessment: Status.IN_APPROVAL, appeal: AppealStatus.IN_APPROVAL },
  { approval: ApprovalStatus.PASS, assessment: Status.IN_FORCE, appeal: AppealStatus.SUCCEEDED },
  { approval: ApprovalStatus.REJECT, assessment: Status.DISMISSED, appeal: AppealStatus.DISMISSED },
  { approval: ApprovalStatus.CANCEL, assessment: Status.AWAITS_SUBMISSION, appeal: AppealStatus.AWAITS_SUBMISSION },
];

/** Returns the approval kind for an assessment or an appeal. */
export const getApprovalKind = ({ appeal }: Assessment) => (appeal ? appealKind : assessmentKind);

/** Updates the status of an assessment or appeal after its approval has been decided. */
export function applyDecision(assessment: Assessment, decided?: number) {
  const { appeal } = assessment;
  const outcome = outcomes.find(({ approval }) => approval === decided);
  if (!outcome) return;
  if (appeal?.status === AppealStatus.IN_APPROVAL) appeal.status = outcome.appeal;
  if (assessment.status === Status.IN_APPROVAL) assessment.status = outcome.assessment;
}

/** Returns the data that approvers see. For an appeal, it includes the score that the supplier appeals against. */
export function getBill({ appeal, ruleId, ...judged }: Assessment, original?: Assessment): Bill {
  const { score } = original ?? judged;
  return {
    supplier: judged.supplierName,
    project: judged.projectName,
    period: getRule(ruleId)?.cycleDesc,
    score: `${score}分`,
    description: appeal?.explain ?? judged.explain,
  };
}

/** Returns the approval status that matches the record's status, or undefined if the record needs no approval. */
const getDecision = ({ appeal, ruleId, status }: Assessment) =>
  getRule(ruleId)?.selectRatingRuleVo.rateApproveFlag
    ? outcomes.find(each => (appeal ? each.appeal === appeal.status : each.assessment === status))?.approval
    : undefined;

/** Creates the approvals that match the status of the sample assessments and appeals. */
export const createAssessmentApprovals = (records: Assessment[]): ApprovalSample[] =>
  records.filter(usesApprovalCenter).flatMap(record => {
    const { id, appeal } = record;
    const { author, time } = appeal ?? record;
    const status = getDecision(record);
    if (!status) return [];
    return {
      kind: getApprovalKind(record),
      bizId: String(id),
      bill: getBill(record, appeal && records.find(({ id: other }) => other === appeal.of)),
      from: getPersonByLoginName(author.loginName),
      time: Date.parse(time),
      status,
    };
  });

/** Creates the approvals of records that use the older approval flow. */
export const createOlderApprovals = (records: Assessment[]): OlderApproval[] =>
  records
    .filter(record => !usesApprovalCenter(record) && getDecision(record))
    .map(record => ({
      nodeCode: record.appeal ? Node.APPEAL : Node.ASSESSMENT,
      id: record.id,
      time: (record.appeal ?? record).time,
      isPassed: getDecision(record) === ApprovalStatus.PASS,
    }));
