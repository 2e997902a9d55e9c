import type { Account } from '../../accounts';
import { minutesFromNow } from '../../dates';
import { Status as ApprovalStatus, type Bill } from '../approvals/instances';
import type { Approvals } from '../approvals/store';
import { isPurchaser, supplierCodeOf } from './access';
import { billOf, kindOf, settle } from './assessment-approvals';
import { AppealStatus, type Assessment, type Author, Status } from './assessment-records';

export const authorFrom = ({ loginName, user }: Account): Author => ({
  loginName,
  name: user.name,
  phone: user.mobile,
  company: user.companyName,
});

/** All assessments, for those who enter them, list them and are assessed. */
export function createAssessments(all: Assessment[], approvals: Approvals) {
  let lastId = Math.max(...all.map(({ id }) => id));

  /** How its approval stands, unless it has been written anew since. */
  function approvalOf(assessment: Assessment) {
    const latest = approvals.latestOf(kindOf(assessment).code, String(assessment.id));
    return latest && latest.startTime >= Date.parse(assessment.time) ? latest.status : undefined;
  }

  function settled() {
    for (const assessment of all) settle(assessment, approvalOf(assessment));
    return all;
  }

  const isFor = (account: Account) => (assessment: Assessment) =>
    isPurchaser(account)
      ? assessment.organizationCode.startsWith(account.merridanOrgCode)
      : assessment.supplierCode === supplierCodeOf(account) && assessment.status !== Status.DRAFT;

  const find = (account: Account, id: unknown) =>
    settled()
      .filter(isFor(account))
      .find(each => each.id === Number(id));

  return {
    /** Purchasing staff sees its organisation's, a supplier its own; the newest first, without those that appeals made. */
    listFor: (account: Account) =>
      settled()
        .filter(assessment => !assessment.appeal && isFor(account)(assessment))
        .sort((a, b) => b.time.localeCompare(a.time)),

    find,

    /** What stands: after a successful appeal, the assessment that this has made in place of the first one. */
    inForce() {
      const succeeded = settled().filter(({ appeal }) => appeal?.status === AppealStatus.SUCCEEDED);
      return [
        ...all.filter(
          ({ id, status, appeal }) =>
            status === Status.IN_FORCE && !appeal && !succeeded.some(made => made.appeal?.of === id),
        ),
        ...succeeded,
      ];
    },

    billOf(account: Account, id: unknown): Bill | undefined {
      const found = find(account, id);
      return found && billOf(found, found.appeal && find(account, found.appeal.of));
    },

    /** The assessment that an appeal against this one has made. */
    appealAgainst: (id: number) => settled().find(({ appeal }) => appeal?.of === id),

    /** Whether it is with its approvers, rather than on the way there. */
    isBeingApproved: (assessment: Assessment) => approvalOf(assessment) === ApprovalStatus.ACTIVE,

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
