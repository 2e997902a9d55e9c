import { useApprovalInstanceRecord } from '../instance/useApprovalInstanceRecord';
import { useInstanceId } from '../instance/useInstanceId';
import { useShownInstance } from '../instance/useShownInstance';
import { ApprovalProcess } from './ApprovalProcess';

type ApprovalProcessCompactProps = { nodeCode: string; bizId: string };

/** How the newest approval of a business record went, and from there the earlier ones. */
export function ApprovalProcessCompact({ nodeCode, bizId }: ApprovalProcessCompactProps) {
  const { instanceId = '' } = useInstanceId(nodeCode, bizId);
  const { shownId, show } = useShownInstance(instanceId);
  const { data } = useApprovalInstanceRecord(shownId);

  if (!shownId) return null;
  return (
    <ApprovalProcess
      detailProcessInstanceId={shownId}
      setDetailProcessInstanceId={show}
      nodeRecords={data?.nodeRecords}
    />
  );
}
