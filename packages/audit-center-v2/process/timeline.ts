/*
 * Converts approval node records into the data that the timeline displays. `toTimelineNode` turns
 * each operator into an entry, with `getTarget` choosing whom or what the operation leads to, and
 * then merges entries where needed. `getApprovalNodeIcon` works on the converted node, so it sees
 * the merged entries rather than the original operators.
 */
import { formatServerDate } from '@pelloq/look/date';
import { ApprovalNodeStatus, ApprovalType, NodeRecordsType, OperationType } from '../codes';
import type { ApprovalNodeRecord, ApprovalOperator } from '../records';

/**
 * `url` holds the record's `fileKey`, such as 'a/1'.
 */
export type TimelineAttachment = { filename: string; url: string };

export type TimelineApprover = {
  names: string[];
  /**
   * What the approver did. `to` is the user to whom the task was transferred, or the node to which the approval was
   * returned.
   */
  status: { type?: OperationType; to?: string };
  date?: string;
  content?: string;
  operationContent?: string;
  attachments: TimelineAttachment[];
};

export type TimelineNode = { title: string; tip: string; status: ApprovalNodeStatus; approvers: TimelineApprover[] };

const tips: Record<ApprovalType, string> = {
  [ApprovalType.COUNTERSIGN]: '需所有审批人同意',
  [ApprovalType.OR_SIGN]: '一人通过即可',
  [ApprovalType.ORDER_SIGN]: '按顺序依次审批',
};

export function toTimelineNode({ name, type, status, approvalType, operators }: ApprovalNodeRecord): TimelineNode {
  const approvers = type === NodeRecordsType.END ? [] : (operators ?? []).map(toApprover);
  // `undefined !== 0` is true, so a node with unknown operators keeps its tip. Only a list that is
  // known to be empty, or a missing approval type, leaves the tip blank.
  const hasTip = operators?.length !== 0 && approvalType;
  // Users who receive a copy or haven't decided yet are merged into one entry, because only their names differ.
  const isMerged = type === NodeRecordsType.CC || status === ApprovalNodeStatus.NOT_START;
  return {
    title: name,
    tip: (hasTip && tips[approvalType]) || '',
    status,
    approvers: isMerged && approvers.length > 1 ? [merge(approvers)] : approvers,
  };
}

/**
 * Takes everything but the names from the first entry and drops the other entries' dates, comments
 * and attachments. Expects at least one entry.
 */
const merge = (approvers: TimelineApprover[]) => ({ ...approvers[0], names: approvers.flatMap(({ names }) => names) });

/**
 * Fills the gaps in a record: a missing name becomes '', a missing file name 附件, and missing
 * attachments an empty list, so components can read `length` without a check.
 */
function toApprover(operator: ApprovalOperator): TimelineApprover {
  const { assigneeUser, operationType: type, operationTime, comment, operationContent, attachments = [] } = operator;
  return {
    names: [assigneeUser?.name ?? ''],
    status: { type, to: getTarget(operator) },
    date: operationTime ? formatServerDate(Number(operationTime), 'MM/DD HH:mm') : undefined,
    content: comment,
    operationContent,
    attachments: attachments.map(({ fileName = '附件', fileKey }) => ({ filename: fileName, url: fileKey })),
  };
}

/**
 * Other operations have no target and yield undefined, even if the record contains a user or node
 * name.
 */
function getTarget({ operationType, forwardUser, rollbackTaskName }: ApprovalOperator) {
  if (operationType === OperationType.TRANSFER) return forwardUser?.name;
  if (operationType === OperationType.BACK) return rollbackTaskName;
}

const rejections: (OperationType | undefined)[] = [
  OperationType.BACK,
  OperationType.REJECT,
  OperationType.CANCEL,
  OperationType.RETURN,
];

/**
 * The node's status comes first: a rejection counts only once the node is completed, and then a
 * single one is enough. For merged entries, the first approver's operation decides. A completed
 * node without approvers counts as passed.
 */
export function getApprovalNodeIcon({ status, approvers }: Pick<TimelineNode, 'status' | 'approvers'>) {
  if (status === ApprovalNodeStatus.IN_PROGRESS) return 'approval-waiting';
  if (status !== ApprovalNodeStatus.COMPLETED) return 'approval-end';
  return approvers.some(approver => rejections.includes(approver.status.type)) ? 'approval-refuse' : 'approval-passed';
}
