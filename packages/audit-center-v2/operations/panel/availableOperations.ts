/*
 * Decides which operations the lower row of the footer offers. The list selects the branch, then
 * the status and the task narrow the choice, and the record's permission flags filter what
 * remains.
 */
import { ApprovalListSearchType, ApprovalStatus } from '../../codes';
import type { ApprovalInstanceRecord } from '../../records';

/**
 * `agree`, `rejected` and `suggest` are never returned below; the footer's decision row triggers
 * them.
 */
export type ApprovalOpAction =
  | 'carbonCopy'
  | 'transfer'
  | 'rollback'
  | 'agree'
  | 'rejected'
  | 'countersign'
  | 'reminder'
  | 'revoke'
  | 'resubmit'
  | 'suggest';

/**
 * Returns the operations to display for an approval, in their order. They depend on the list from which it was opened,
 * its status and its permissions.
 */
export function getAvailableApprovalOperations(
  record: ApprovalInstanceRecord | undefined,
  searchType: ApprovalListSearchType,
  hasTask: boolean,
): ApprovalOpAction[] {
  if (!record) return [];
  const { processStatus: status } = record;
  const isCancelled = status === ApprovalStatus.CANCEL;
  // Yields an array of one or no keys, so that results can be spread in display order. An
  // undefined permission counts as denied.
  const when = (condition: boolean | undefined, key: ApprovalOpAction) => (condition ? [key] : []);
  const copy = when(record.carbonCopyEnable, 'carbonCopy');

  switch (searchType) {
    case ApprovalListSearchType.SEND_BY_ME:
      if (status === ApprovalStatus.ACTIVE)
        return [...when(record.enableRevoke, 'revoke'), ...when(record.remindEnable, 'reminder'), ...copy];
      if (status === ApprovalStatus.PASS || status === ApprovalStatus.REJECT) return copy;
      // With copying allowed but revoking denied, this gives `carbonCopy`, `resubmit`.
      if (status === ApprovalStatus.PROCESSING) return [...when(record.enableRevoke, 'revoke'), ...copy, 'resubmit'];
      return [];
    case ApprovalListSearchType.TO_BE_HAND:
      // A cancelled approval can be transferred without a task, unlike below.
      if (isCancelled) return when(record.forwardEnable, 'transfer');
      return [
        ...copy,
        ...when(record.forwardEnable && hasTask, 'transfer'),
        ...when(record.addAuditor && hasTask, 'countersign'),
        ...when(record.rollbackEnable && hasTask, 'rollback'),
      ];
    case ApprovalListSearchType.HANDED:
    case ApprovalListSearchType.CC_TO_ME:
      return isCancelled ? [] : copy;
    default:
      return [];
  }
}
