import { useState } from 'react';
import { useApprovalInstanceRecord } from '../instance/useApprovalInstanceRecord';
import { useInstanceId } from '../instance/useInstanceId';
import { ApprovalProcess } from './ApprovalProcess';

type ApprovalProcessCompactProps = { nodeCode: string; bizId: string };

/** How the newest approval of a business record went, and from there the earlier ones. */
export function ApprovalProcessCompact({ nodeCode, bizId }: ApprovalProcessCompactProps) {
  const { instanceId = '' } = useInstanceId(nodeCode, bizId);
  const [chosen, setChosen] = useState({ from: instanceId, id: instanceId });
  const shownId = chosen.from === instanceId ? chosen.id : instanceId;
  const { data } = useApprovalInstanceRecord(shownId);

  if (!shownId) return null;
  return (
    <ApprovalProcess
      detailProcessInstanceId={shownId}
      setDetailProcessInstanceId={id => setChosen({ from: instanceId, id })}
      nodeRecords={data?.nodeRecords}
    />
  );
}
