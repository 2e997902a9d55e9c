import { ApprovalNodeStatus, ApprovalType } from '../codes';
import type { ApprovalNodeRecord } from '../records';

/**
 * Returns the index of the current node in the approval flow (-1 if there is none), and whether the decision of one
 * approver is enough at this node.
 */
export function getCurrentApprovalNode(nodes?: ApprovalNodeRecord[]) {
  const currentLevel = nodes?.findIndex(({ status }) => status === ApprovalNodeStatus.IN_PROGRESS);
  return { currentLevel, orSign: nodes?.[currentLevel ?? -1]?.approvalType === ApprovalType.OR_SIGN };
}
