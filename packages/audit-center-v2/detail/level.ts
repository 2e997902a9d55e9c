import { ApprovalNodeStatus, ApprovalType } from '../codes';
import type { ApprovalNodeRecord } from '../records';

/**
 * Returns the index of the node in progress (-1 if there is none), and whether a single approver's decision is enough
 * there.
 */
export function levelOf(nodes?: ApprovalNodeRecord[]) {
  const currentLevel = nodes?.findIndex(({ status }) => status === ApprovalNodeStatus.IN_PROGRESS);
  return { currentLevel, orSign: nodes?.[currentLevel ?? -1]?.approvalType === ApprovalType.OR_SIGN };
}
