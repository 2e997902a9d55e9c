import type { Account } from '../../accounts';
import { getTimeFromNow } from '../../dates';
import { Status as ApprovalStatus, type Bill } from '../approvals/instances';
import type { Approvals } from '../approvals/store';
import { getSupplierCode, isPurchaser } from './access';
import { applyDecision, getApprovalKind, getBill } from './assessment-approvals';
import { AppealStatus, type Assessment, type Author, Status } from './assessment-records';

export const toAuthor = ({ loginName, user }: Account): Author => ({
  loginName,
  name: user.name,
  phone: user.mobile,
  company: user.companyName,
});

/** Stores all assessments and returns those that an account may see. */
export function createAssessments(all: Assessment[], approvals: Approvals) {
  let lastId = Math.max(...all.map(({ id }) => id));

  /** Returns the status of the assessment's approval. Ignores approvals from before the last edit. */
  function getApprovalStatus(assessment: Assessment) {
    const latest = approvals.findLatest(getApprovalKind(assessment).code, String(assessment.id));
    return latest && latest.startTime >= Date.parse(assessment.time) ? latest.status : undefined;
  }

  function getUpToDate() {
    for (const assessment of all) applyDecision(assessment, getApprovalStatus(assessment));
    return all;
  }

  const isVisibleTo = (account: Account) => (assessment: Assessment) =>
    isPurchaser(account)
      ? assessment.organizationCode.startsWith(account.merridanOrgCode)
      : assessment.supplierCode === getSupplierCode(account) && assessment.status !== Status.DRAFT;

  const find = (account: Account, id: unknown) =>
    getUpToDate()
      .filter(isVisibleTo(account))
      .find(each => each.id === Number(id));

  return {
    /**
     * Lists the assessments of a purchaser's organisation or about a supplier, the newest first. Omits assessments
     * created by appeals.
     */
    listVisible: (account: Account) =>
      getUpToDate()
        .filter(assessment => !assessment.appeal && isVisibleTo(account)(assessment))
        .sort((a, b) => b.time.localeCompare(a.time)),

    find,

    /** Lists all assessments in force. A successful appeal replaces the assessment that it was made against. */
    listInForce() {
      const succeeded = getUpToDate().filter(({ appeal }) => appeal?.status === AppealStatus.SUCCEEDED);
      return [
        ...all.filter(
          ({ id, status, appeal }) =>
            status === Status.IN_FORCE && !appeal && !succeeded.some(made => made.appeal?.of === id),
        ),
        ...succeeded,
      ];
    },

    findBill(account: Account, id: unknown): Bill | undefined {
      const found = find(account, id);
      return found && getBill(found, found.appeal && find(account, found.appeal.of));
    },

    /** Returns the assessment that was created by an appeal against this one. */
    findAppeal: (id: number) => getUpToDate().find(({ appeal }) => appeal?.of === id),

    /** Whether the assessment's approval is in progress. */
    isBeingApproved: (assessment: Assessment) => getApprovalStatus(assessment) === ApprovalStatus.ACTIVE,

    add(assessment: Omit<Assessment, 'id' | 'time'>) {
      lastId += 1;
      const added: Assessment = { ...assessment, id: lastId, time: getTimeFromNow(0) };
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
