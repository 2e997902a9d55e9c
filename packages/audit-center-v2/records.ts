import type { ApprovalNodeStatus, ApprovalStatus, ApprovalType, NodeRecordsType, OperationType } from './codes';

/** Timestamp in milliseconds. Some services send it as a string. */
export type Moment = number | string;

export type ApprovalOperator = {
  assigneeUser?: { name?: string };
  operationType?: OperationType;
  /** User to whom the task was transferred. */
  forwardUser?: { name?: string };
  /** Name of the node to which the approval was returned. */
  rollbackTaskName?: string;
  operationTime?: Moment;
  comment?: string;
  operationContent?: string;
  attachments?: { fileName?: string; fileKey: string }[];
};

export type ApprovalNodeRecord = {
  name: string;
  type: NodeRecordsType;
  status: ApprovalNodeStatus;
  approvalType?: ApprovalType;
  operators?: ApprovalOperator[];
};

export type ApprovalInstanceRecord = {
  processStatus: ApprovalStatus;
  title: string;
  instanceNo: string;
  fromUserName: string;
  fromUserId: string;
  orgName?: string;
  flowName?: string;
  auditNodeName?: string;
  startTime: Moment;
  /** Code of the form that displays the approval's document (bill). Undefined if there is no document. */
  formCode?: string;
  orgCode?: string;
  bizId?: string;
  source?: number;
  /** Whether the flow allows returning the approval directly to an earlier approver. */
  rollbackModifyEnable?: boolean;
  carbonCopyEnable?: boolean;
  remindEnable?: boolean;
  enableRevoke?: boolean;
  forwardEnable?: boolean;
  addAuditor?: boolean;
  rollbackEnable?: boolean;
  /** Nodes in the order of the flow. */
  nodeRecords?: ApprovalNodeRecord[];
};

/** User who can be selected. Preselected users may have only an ID and a name. */
export type ApprovalMember = {
  id: string;
  name: string;
  orgName?: string;
  position?: string;
  loginName?: string;
  mobile?: string;
};

/** Node to which an approval can be returned. */
export type ApprovalReturnNode = {
  nodeId: string;
  nodeName: string;
  /** Type of the step in the approval flow. 4 is the step of the applicant. */
  nodeType: number;
  /** Whether the user can ask the node's approvers to approve again. */
  enable?: boolean;
  operators?: { id: string; name: string }[];
};
