import { ApprovalDetailCompact, ApprovalProcessCompact } from '@pelloq/audit-center-v2/embedded';
import { AuditRecord } from '@pelloq/auditflow/records';
import { approvalNodes } from '../service/keys';

type ApprovalHistoryProps = {
  /** Whether it is the approval of an appeal, rather than of an assessment. */
  isAppeal?: boolean;
  /** Of the assessment; an appeal has made one of its own. */
  id: number;
  /** Whether the approval center holds it; else the older flow does. */
  isInCenter?: boolean;
  /** Whether to show what is being approved too, where the approval center knows it. */
  isWhole?: boolean;
};

/** How the approval of an assessment went so far. */
export function ApprovalHistory({ isAppeal, id, isInCenter, isWhole }: ApprovalHistoryProps) {
  const { center, flow } = approvalNodes[isAppeal ? 'appeal' : 'assessment'];
  if (!isInCenter) return <AuditRecord nodeCode={flow} businessSysNo={String(id)} />;
  const InCenter = isWhole ? ApprovalDetailCompact : ApprovalProcessCompact;
  return <InCenter nodeCode={center} bizId={String(id)} />;
}
