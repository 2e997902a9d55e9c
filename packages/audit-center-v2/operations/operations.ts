import { AddSignType } from '../codes';
import type { useApprovalOperations } from '../instance/useApprovalOperations';
import {
  APPROVAL_AGREE_EVENT_NAME,
  APPROVAL_CC_EVENT_NAME,
  APPROVAL_COUNTERSIGN_EVENT_NAME,
  APPROVAL_FORWARD_EVENT_NAME,
  APPROVAL_ROLLBACK_EVENT_NAME,
} from '../keys';
import type { ApprovalMember } from '../records';
import { isApplicantNode, type ReturnTarget } from './fields/returnTarget';
import type { ApprovalCarbonCopyRequest } from './useCarbonCopy';

/** Values that the user has entered in the form of an operation, such as transferring an approval. */
export type OperationInput = {
  members: ApprovalMember[];
  comment: string;
  position: AddSignType;
  target?: ReturnTarget;
};

export const emptyApprovalOperationInput: OperationInput = {
  members: [],
  comment: '',
  position: AddSignType.ADD_SIGN_BEFORE,
};

export type OperatedInstance = {
  processInstanceId: string;
  /**
   * ID of the user's task in the approval, or an empty string for an operation that needs no task. Omit to load the ID.
   */
  taskId?: string;
  /** Whether the decision of one approver is enough at the current node of the approval flow. */
  orSign?: boolean;
  rollbackModifyEnable?: boolean;
  /** Index of the current node in the approval flow. */
  currentLevel?: number;
  source?: number;
};

type OperationRequest = OperationInput & {
  /** Keys of the uploaded files. */
  attachments: string[];
  taskId: string;
  /** Whether the user approves. Only used for decisions. */
  agree: boolean;
  instance: OperatedInstance;
};

type Requests = ReturnType<typeof useApprovalOperations> & {
  carbonCopy: (request: ApprovalCarbonCopyRequest) => Promise<void>;
};

/**
 * Operation on an approval, such as transferring it to another user. Its form is displayed on a bottom sheet over the
 * approval or on a screen of its own.
 */
export type Operation = {
  /** Name of the device event that opens (true) or closes (false) the sheet. */
  event: string;
  /** Title of the sheet and the screen. */
  title: string;
  members?: {
    title: string;
    subTitle: string;
    /** Error message if no one has been selected. */
    missing: string;
    multi?: boolean;
    max?: number;
    searchType?: string;
  };
  position?: boolean;
  target?: boolean;
  placeholder: string;
  confirm: string;
  /** Title of the button for the opposite decision. On the sheet, this button replaces the cancel button. */
  refuse?: string;
  send: (requests: Requests, sent: OperationRequest) => Promise<void>;
  /** Whether the sheet keeps the entered values after the operation has succeeded. */
  keepsEntries?: (target: ReturnTarget | undefined, instance: OperatedInstance) => boolean;
};

export const decision: Operation = {
  event: APPROVAL_AGREE_EVENT_NAME,
  title: '审批',
  placeholder: '请填写审批意见',
  confirm: '同意',
  refuse: '拒绝',
  send: (requests, { agree, comment, attachments, taskId }) =>
    requests.agreeOrReject({ agree, comment, attachments, taskId }),
};

export const forward: Operation = {
  event: APPROVAL_FORWARD_EVENT_NAME,
  title: '转交审批',
  members: { title: '选择转交人', subTitle: '转交给：', missing: '请选择转交人', multi: false, searchType: 'approval' },
  placeholder: '请填写转交意见',
  confirm: '确认转交',
  send: (requests, { comment, attachments, members, taskId }) =>
    requests.forward({ comment, attachments, userId: members[0].id, taskId }),
};

export const carbonCopy: Operation = {
  event: APPROVAL_CC_EVENT_NAME,
  title: '抄送审批',
  members: { title: '选择抄送人', subTitle: '抄送人：', missing: '请选择抄送人', max: 30, searchType: 'cc' },
  placeholder: '请填写抄送意见',
  confirm: '确认抄送',
  send: (requests, { comment, attachments, members, instance }) =>
    requests.carbonCopy({
      comment,
      attachments,
      cc: members.map(({ id }) => id),
      processInstanceId: instance.processInstanceId,
    }),
};

export const countersign: Operation = {
  event: APPROVAL_COUNTERSIGN_EVENT_NAME,
  title: '加签审批',
  position: true,
  members: {
    title: '选择加签审批人',
    subTitle: '加签给：',
    missing: '请选择审批人',
    max: 30,
    searchType: 'approval',
  },
  placeholder: '请填写审批意见(选填)',
  confirm: '确认加签',
  send: (requests, { comment, attachments, members, position, taskId }) =>
    requests.countersign({ comment, attachments, userId: members.map(({ id }) => id), at: position, taskId }),
};

/**
 * Whether the approval is returned directly to an earlier approver, which only some flows allow. Otherwise, the
 * applicant has to resubmit the approval.
 */
const returnsToApprover = (target: ReturnTarget | undefined, { rollbackModifyEnable }: OperatedInstance) =>
  rollbackModifyEnable === true && !isApplicantNode(target);

export const rollback: Operation = {
  event: APPROVAL_ROLLBACK_EVENT_NAME,
  title: '审批驳回',
  target: true,
  placeholder: '请填写退回意见',
  confirm: '确认退回',
  async send(requests, { comment, attachments, taskId, target, instance }) {
    if (!target) throw new Error('没有找到相关退回节点');
    const { nodeId, nodes } = target;
    if (returnsToApprover(target, instance))
      await requests.rollback({ comment, attachments, jumpNodeId: nodeId, taskId });
    else await requests.comeback({ comment, attachments, nodes, rollbackNodeId: nodeId, taskId });
  },
  keepsEntries: (target, instance) => !returnsToApprover(target, instance),
};
