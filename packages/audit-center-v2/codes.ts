/** Union of the values of a code table. The approval service sends some codes as strings and others as numbers. */

type CodeOf<Codes> = Codes[keyof Codes];

/**
 * List to which an approval belongs: waiting for the user, already decided, submitted by the user, or received as a
 * copy.
 */
export const ApprovalListSearchType = { TO_BE_HAND: 1, HANDED: 2, SEND_BY_ME: 3, CC_TO_ME: 4 } as const;
export type ApprovalListSearchType = CodeOf<typeof ApprovalListSearchType>;

export const ApprovalStatus = {
  INACTIVE: 0,
  ACTIVE: 1,
  PASS: 2,
  REJECT: 3,
  CANCEL: 4,
  CANCELING: 5,
  TRANSFER: -10,
  PROCESSING: 90,
} as const;
export type ApprovalStatus = CodeOf<typeof ApprovalStatus>;

/**
 * Whether all approvers of a node have to agree, one of them is enough, or they decide one after the other. The flows
 * for new approvals use other codes for these rules, see `ApprovalFlowLink`.
 */
export const ApprovalType = { COUNTERSIGN: '1', OR_SIGN: '2', ORDER_SIGN: '3' } as const;
export type ApprovalType = CodeOf<typeof ApprovalType>;

export const ApprovalNodeStatus = { NOT_START: 0, IN_PROGRESS: 1, COMPLETED: 2 } as const;
export type ApprovalNodeStatus = CodeOf<typeof ApprovalNodeStatus>;

/** Operation that a user performed at a node. */
export const OperationType = {
  NOT_START: 0,
  SEND: 1,
  AGREE: 2,
  REJECT: 3,
  BACK: 4,
  ADD_SIGN_BEFORE: 5,
  TRANSFER: 6,
  CANCEL: 7,
  IN_PROGRESS: 11,
  CC: 12,
  RETURN: 14,
  RESUBMIT: 15,
  PROCESSING: 16,
  ADD_SIGN_AFTER: 17,
} as const;
export type OperationType = CodeOf<typeof OperationType>;

export const NodeRecordsType = { AUDIT: '1', CC: '2', CONDITION: '3', BEGIN: '4', END: '5', REOPEN: '6' } as const;
export type NodeRecordsType = CodeOf<typeof NodeRecordsType>;

/** Position of additional approvers relative to the approver who adds them. */
export const AddSignType = { ADD_SIGN_BEFORE: 1, ADD_SIGN_AFTER: 2 } as const;
export type AddSignType = CodeOf<typeof AddSignType>;

const statusesByLabel: Partial<Record<string, ApprovalStatus>> = {
  已通过: ApprovalStatus.PASS,
  审批中: ApprovalStatus.ACTIVE,
  已拒绝: ApprovalStatus.REJECT,
  已撤销: ApprovalStatus.CANCEL,
};

export const approvalStatusStr2Enum = (label: string) => statusesByLabel[label];
