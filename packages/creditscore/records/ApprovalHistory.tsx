import { ApprovalDetailCompact, ApprovalProcessCompact } from '@pelloq/audit-center-v2/embedded';
import { AuditRecord } from '@pelloq/auditflow/records';
import { evaluationApprovalCodes } from '../service/keys';

type ApprovalHistoryProps = {
  /** Whether to show the approval of an appeal, instead of the approval of an assessment. */
  isAppeal?: boolean;
  /** ID of the assessment. Each appeal creates a new assessment with its own ID. */
  id: number;
  /** Whether the approval is managed by the approval center. Otherwise the older approval flow manages it. */
  isInCenter?: boolean;
  /** Whether to also show the details of the approved record. Only the approval center provides them. */
  isWhole?: boolean;
};

/** Shows the steps of an approval and their current status. */
export function ApprovalHistory({ isAppeal, id, isInCenter, isWhole }: ApprovalHistoryProps) {
  const { center, flow } = evaluationApprovalCodes[isAppeal ? 'appeal' : 'assessment'];
  if (!isInCenter) return <AuditRecord nodeCode={flow} businessSysNo={String(id)} />;
  const InCenter = isWhole ? ApprovalDetailCompact : ApprovalProcessCompact;
  return <InCenter nodeCode={center} bizId={String(id)} />;
}
