import type { Account } from '../../accounts';
import { minutesFromNow } from '../../dates';
import { Status as ApprovalStatus } from '../approvals/instances';
import type { Approvals } from '../approvals/store';
import { isPurchaser, supplierCodeOf } from './access';
import { createSamples } from './assessment-samples';

export const Status = {
  DRAFT: 10,
  AWAITS_CONFIRMATION: 20,
  IN_FORCE: 30,
  REJECTED: 40,
  AWAITS_SUBMISSION: 50,
  IN_APPROVAL: 60,
  DISMISSED: 70,
  INVALID: 80,
} as const;

export const AppealStatus = {
  IN_FORCE: 10,
  AWAITS_SUBMISSION: 20,
  AWAITS_CONFIRMATION: 30,
  REJECTED: 40,
  IN_APPROVAL: 50,
  DISMISSED: 60,
  SUCCEEDED: 70,
} as const;

export const Origin = { SYSTEM: 1, PURCHASER: 2, SUPPLIER: 3, APPEAL: 4 } as const;

type ValueOf<Codes> = Codes[keyof Codes];

export type Attachment = { fileName: string; fileUrl: string };

/** What is written with an assessment, by the service's names. */
export type Content = {
  organizationCode: string;
  organizationName: string;
  projectCode?: string;
  projectName?: string;
  areaCode?: string;
  areaName?: string;
  categoryCode?: string;
  categoryName?: string;
  supplierCode: string;
  supplierName: string;
  ruleId: number;
  ruleAttrs: { ruleId: number; attrValueKey: string; attrValueInput: string }[];
  score: number;
  engineOutputScore?: string | number;
  creditResultVo: { creditType: number; ruleComment?: string }[];
  explain?: string;
  attachments: Attachment[];
};

export type Author = { loginName: string; name: string; phone: string; company: string };

/** How purchasing staff decided on a bonus or an appeal. */
export type Decision = { by: string; time: string; comment: string; isPassed: boolean };

export type Assessment = Content & {
  id: number;
  status: ValueOf<typeof Status>;
  origin: ValueOf<typeof Origin>;
  author: Author;
  /** The account that wrote it last, unless that is the author's. */
  writer?: string;
  time: string;
  /** On a bonus that the supplier applied for. */
  decision?: Decision;
  /** An appeal makes a further assessment, which holds it; `of` is the one appealed against. */
  appeal?: {
    of: number;
    status: ValueOf<typeof AppealStatus>;
    author: Author;
    time: string;
    explain: string;
    attachments: Attachment[];
    decision?: Decision;
  };
};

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

  return {
    /** Purchasing staff sees its organisation's, a supplier its own; the newest first, without those that appeals made. */
    listFor: (account: Account) =>
      all
        .map(settle)
        .filter(assessment => !assessment.appeal && isFor(account)(assessment))
        .sort((a, b) => b.time.localeCompare(a.time)),

    find: (account: Account, id: unknown) =>
      all
        .map(settle)
        .filter(isFor(account))
        .find(each => each.id === Number(id)),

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
