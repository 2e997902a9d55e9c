import type { ApprovalNodeStatus, ApprovalStatus, ApprovalType, NodeRecordsType, OperationType } from './codes';

/** Milliseconds; some services write them as text. */
export type Moment = number | string;

export type ApprovalOperator = {
  assigneeUser?: { name?: string };
  operationType?: OperationType;
  /** Whom the task was handed to. */
  forwardUser?: { name?: string };
  /** The node that the instance went back to. */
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
  /** Missing when there is no bill to show. */
  formCode?: string;
  orgCode?: string;
  bizId?: string;
  source?: number;
  /** Whether a return may go straight to the chosen node. */
  rollbackModifyEnable?: boolean;
  carbonCopyEnable?: boolean;
  remindEnable?: boolean;
  enableRevoke?: boolean;
  forwardEnable?: boolean;
  addAuditor?: boolean;
  rollbackEnable?: boolean;
  /** In the order of the flow. */
  nodeRecords?: ApprovalNodeRecord[];
};

/** Chosen members may carry an id and a name only. */
export type ApprovalMember = {
  id: string;
  name: string;
  orgName?: string;
  position?: string;
  loginName?: string;
  mobile?: string;
};

/** A node that an instance can go back to. */
export type ApprovalReturnNode = {
  nodeId: string;
  nodeName: string;
  /** 4 is where the applicant sent the instance off. */
  nodeType: number;
  /** Whether its approvers may be asked to approve again. */
  enable?: boolean;
  operators?: { id: string; name: string }[];
};
