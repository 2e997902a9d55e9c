import type { Account } from '../../accounts';
import { minutesFromNow } from '../../dates';
import { Status as ApprovalStatus, type Bill } from '../approvals/instances';
import type { Approvals } from '../approvals/store';
import { isPurchaser, supplierCodeOf } from './access';
import { AppealStatus, type Assessment, type Author, Status } from './assessment-records';
import { createSamples } from './assessment-samples';
import { ruleRow } from './rules';

/** By which the approval center knows assessments and appeals. */
const ASSESSMENT_APPROVAL = 'QUESSA_PURCHASER_EVALUATION_AUDIT';
const APPEAL_APPROVAL = 'QUESSA_SUPPLIER_APPEAL_AUDIT';

export const authorFrom = ({ loginName, user }: Account): Author => ({
  loginName,
  name: user.name,
  phone: user.mobile,
  company: user.companyName,
});

/** All assessments, for those who enter them, list them and are assessed. */
export function createAssessments(approvals: Approvals) {
  const all = createSamples();
  let lastId = Math.max(...all.map(({ id }) => id));

  const latestApproval = (code: string, { id }: Assessment) => approvals.historyOf(code, String(id)).at(-1);

  /** What the approval center has decided since. */
  function settle(assessment: Assessment) {
    const { appeal } = assessment;
    if (assessment.status === Status.IN_APPROVAL) {
      const decided = latestApproval(ASSESSMENT_APPROVAL, assessment)?.status;
      if (decided === ApprovalStatus.PASS) assessment.status = Status.IN_FORCE;
      if (decided === ApprovalStatus.REJECT) assessment.status = Status.DISMISSED;
      if (decided === ApprovalStatus.CANCEL) assessment.status = Status.AWAITS_SUBMISSION;
    }
    if (appeal?.status === AppealStatus.IN_APPROVAL) {
      const decided = latestApproval(APPEAL_APPROVAL, assessment)?.status;
      if (decided === ApprovalStatus.PASS) appeal.status = AppealStatus.SUCCEEDED;
      if (decided === ApprovalStatus.REJECT) appeal.status = AppealStatus.DISMISSED;
      if (decided === ApprovalStatus.CANCEL) appeal.status = AppealStatus.AWAITS_SUBMISSION;
    }
    return assessment;
  }

  const isFor = (account: Account) => (assessment: Assessment) =>
    isPurchaser(account)
      ? assessment.organizationCode.startsWith(account.merridanOrgCode)
      : assessment.supplierCode === supplierCodeOf(account) && assessment.status !== Status.DRAFT;

  const find = (account: Account, id: unknown) =>
    all
      .map(settle)
      .filter(isFor(account))
      .find(each => each.id === Number(id));

  return {
    /** Purchasing staff sees its organisation's, a supplier its own; the newest first, without those that appeals made. */
    listFor: (account: Account) =>
      all
        .map(settle)
        .filter(assessment => !assessment.appeal && isFor(account)(assessment))
        .sort((a, b) => b.time.localeCompare(a.time)),

    find,

    /** What its approvers read of an assessment; of an appeal, what the supplier appeals against. */
    billOf(account: Account, id: unknown): Bill | undefined {
      const found = find(account, id);
      if (!found) return;
      const { appeal, supplierName: supplier, projectName: project, explain } = found;
      const { score } = (appeal && find(account, appeal.of)) ?? found;
      const period = ruleRow(found.ruleId)?.cycleDesc;
      return { supplier, project, period, score: `${score}分`, description: appeal?.explain ?? explain };
    },

    /** The assessment that an appeal against this one has made. */
    appealAgainst: (id: number) => all.map(settle).find(({ appeal }) => appeal?.of === id),

    /** Whether it is with its approvers, rather than on the way there. */
    isBeingApproved: (assessment: Assessment) =>
      latestApproval(assessment.appeal ? APPEAL_APPROVAL : ASSESSMENT_APPROVAL, assessment)?.status ===
      ApprovalStatus.ACTIVE,

    add(assessment: Omit<Assessment, 'id' | 'time'>) {
      lastId += 1;
      const added: Assessment = { ...assessment, id: lastId, time: minutesFromNow(0) };
      all.push(added);
      return added;
    },

    remove: ({ id }: Assessment) =>
      void all.splice(
        all.findIndex(each => each.id === id),
        1,
      ),
  };
}

export type Assessments = ReturnType<typeof createAssessments>;
