import { ApprovalNodeStatus, ApprovalType } from '../codes';
import type { ApprovalNodeRecord } from '../records';

/** Place of the node in progress, -1 when there is none, and whether any one of its approvers decides. */
export function levelOf(nodes?: ApprovalNodeRecord[]) {
  const currentLevel = nodes?.findIndex(({ status }) => status === ApprovalNodeStatus.IN_PROGRESS);
  return { currentLevel, orSign: nodes?.[currentLevel ?? -1]?.approvalType === ApprovalType.OR_SIGN };
}
