/*
 * Fixes the set of props through which a caller hands over an approval, the user's task and a
 * callback for each operation. The component ignores them and renders null, so it calls none of
 * the callbacks.
 */
import type { ApprovalListSearchType } from '../codes';
import type { ApprovalInstanceRecord } from '../records';

export type ApprovalOperatePanelProps = {
  /** Missing while it loads. */
  data?: ApprovalInstanceRecord;
  searchType: ApprovalListSearchType;
  /** Empty when it isn't the user's turn. */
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

export function ApprovalOperatePanel(_: ApprovalOperatePanelProps) {
  return null;
}
