/*
 * Looks up the approval instance for a node code and business ID, loads the record of the
 * displayed instance and passes its nodes to `ApprovalProcess`. A selection made there goes
 * through `show`, which changes `shownId` and with it the record that is loaded.
 */
import { useApprovalInstanceRecord } from '../instance/useApprovalInstanceRecord';
import { useDisplayedApproval } from '../instance/useDisplayedApproval';
import { useInstanceId } from '../instance/useInstanceId';
import { ApprovalProcess } from './ApprovalProcess';

type ApprovalProcessCompactProps = { nodeCode: string; bizId: string };

/** Timeline of a business record's latest approval, from which the user can switch to earlier ones. */
export function ApprovalProcessCompact({ nodeCode, bizId }: ApprovalProcessCompactProps) {
  const { instanceId = '' } = useInstanceId(nodeCode, bizId);
  const { shownId, show } = useDisplayedApproval(instanceId);
  const { data } = useApprovalInstanceRecord(shownId);

  // Has to stay below the hooks, which React must call in the same order on every render.
  if (!shownId) return null;
  return (
    <ApprovalProcess
      detailProcessInstanceId={shownId}
      setDetailProcessInstanceId={show}
      nodeRecords={data?.nodeRecords}
    />
  );
}
