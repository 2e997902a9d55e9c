import { usesOlderApprovals } from './access';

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

/** Fields entered by the author of an assessment, named as in the service. */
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

/** Decision of purchasing staff on a bonus application or an appeal. */
export type Decision = { by: string; time: string; comment: string; isPassed: boolean };

export type Assessment = Content & {
  id: number;
  status: ValueOf<typeof Status>;
  origin: ValueOf<typeof Origin>;
  author: Author;
  /** Login name of the last editor, if that isn't the author. */
  writer?: string;
  time: string;
  /** Decision on the supplier's application for a bonus. */
  decision?: Decision;
  /** Set if an appeal created this assessment. `of` is the id of the assessment that the supplier appealed against. */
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

/** Whether the assessment is approved in the approval center. A few accounts still use the older approval flow. */
export const usesApprovalCenter = ({ author, writer = author.loginName }: Assessment) => !usesOlderApprovals(writer);
