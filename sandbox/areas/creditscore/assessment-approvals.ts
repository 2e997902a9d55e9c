import { appealKind, assessmentKind } from '../approvals/flows';
import { Status as ApprovalStatus, type Bill, type SentRecord } from '../approvals/instances';
import { personNamed } from '../approvals/people';
import { Node, type OlderApproval } from '../older-approvals';
import { AppealStatus, type Assessment, isInCenter, Status } from './assessment-records';
import { ruleRow } from './rules';

/** How an assessment or an appeal stands by what has become of its approval. */
const outcomes = [
  { approval: ApprovalStatus.ACTIVE, assessment: Status.IN_APPROVAL, appeal: AppealStatus.IN_APPROVAL },
  { approval: ApprovalStatus.PASS, assessment: Status.IN_FORCE, appeal: AppealStatus.SUCCEEDED },
  { approval: ApprovalStatus.REJECT, assessment: Status.DISMISSED, appeal: AppealStatus.DISMISSED },
  { approval: ApprovalStatus.CANCEL, assessment: Status.AWAITS_SUBMISSION, appeal: AppealStatus.AWAITS_SUBMISSION },
];

/** By which the approval center knows a record. */
export const kindOf = ({ appeal }: Assessment) => (appeal ? appealKind : assessmentKind);

/** Writes down what the approval center has decided since. */
export function settle(assessment: Assessment, decided?: number) {
  const { appeal } = assessment;
  const outcome = outcomes.find(({ approval }) => approval === decided);
  if (!outcome) return;
  if (appeal?.status === AppealStatus.IN_APPROVAL) appeal.status = outcome.appeal;
  if (assessment.status === Status.IN_APPROVAL) assessment.status = outcome.assessment;
}

/** What approvers read of an assessment; of an appeal, what the supplier appeals against. */
export function billOf({ appeal, ruleId, ...judged }: Assessment, original?: Assessment): Bill {
  const { score } = original ?? judged;
  return {
    supplier: judged.supplierName,
    project: judged.projectName,
    period: ruleRow(ruleId)?.cycleDesc,
    score: `${score}分`,
    description: appeal?.explain ?? judged.explain,
  };
}

/** What the approval of a record has come to, if it takes one. */
const decisionOn = ({ appeal, ruleId, status }: Assessment) =>
  ruleRow(ruleId)?.selectRatingRuleVo.rateApproveFlag
    ? outcomes.find(each => (appeal ? each.appeal === appeal.status : each.assessment === status))?.approval
    : undefined;

/** The approvals that have led to how assessments and appeals stand. */
export const approvalsOfAssessments = (records: Assessment[]): SentRecord[] =>
  records.filter(isInCenter).flatMap(record => {
    const { id, appeal } = record;
    const { author, time } = appeal ?? record;
    const status = decisionOn(record);
    if (!status) return [];
    return {
      kind: kindOf(record),
      bizId: String(id),
      bill: billOf(record, appeal && records.find(({ id: other }) => other === appeal.of)),
      from: personNamed(author.loginName),
      time: Date.parse(time),
      status,
    };
  });

/** Those that the older flow has decided on, or is about to. */
export const olderApprovalsOf = (records: Assessment[]): OlderApproval[] =>
  records
    .filter(record => !isInCenter(record) && decisionOn(record))
    .map(record => ({
      nodeCode: record.appeal ? Node.APPEAL : Node.ASSESSMENT,
      id: record.id,
      time: (record.appeal ?? record).time,
      isPassed: decisionOn(record) === ApprovalStatus.PASS,
    }));
