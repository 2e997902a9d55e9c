import type { ApprovalListSearchType } from '../../codes';
import type { ApprovalInstanceRecord } from '../../records';
import { ApprovalOpFooter } from './ApprovalOpFooter';
import { type ApprovalOpAction, getAvailableApprovalOperations } from './availableOperations';

type ApprovalOperatePanelProps = {
  /** Approval that is displayed. Undefined while it is loading. */
  data?: ApprovalInstanceRecord;
  searchType: ApprovalListSearchType;
  /** ID of the user's task. Empty if it isn't the user's turn. */
  taskId: string;
  onCarbonCopy: () => void;
  onTransfer: () => void;
  onRollback: () => void;
  onAgree: () => void;
  onRejected: () => void;
  onCountersign: () => void;
  onReminder: () => void;
  onRevoke: () => void;
  onResubmit: () => void;
  onSuggest: () => void;
};

/** Bar with the user's actions at the bottom of an approval's detail screen. */
export function ApprovalOperatePanel({ data, searchType, taskId, ...on }: ApprovalOperatePanelProps) {
  const handlers: Record<ApprovalOpAction, () => void> = {
    carbonCopy: on.onCarbonCopy,
    transfer: on.onTransfer,
    rollback: on.onRollback,
    agree: on.onAgree,
    rejected: on.onRejected,
    countersign: on.onCountersign,
    reminder: on.onReminder,
    revoke: on.onRevoke,
    resubmit: on.onResubmit,
    suggest: on.onSuggest,
  };

  return (
    <ApprovalOpFooter
      type={getAvailableApprovalOperations(data, searchType, taskId !== '')}
      searchType={searchType}
      taskId={taskId}
      onClick={key => handlers[key]()}
    />
  );
}
