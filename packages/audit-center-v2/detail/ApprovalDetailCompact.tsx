import { useInstanceId } from '../instance/useInstanceId';
import { ApprovalDetail } from './ApprovalDetail';

type ApprovalDetailCompactProps = { nodeCode: string; bizId: string };

/** Read-only details of a business record's latest approval, for embedding in other packages' screens. */
export function ApprovalDetailCompact({ nodeCode, bizId }: ApprovalDetailCompactProps) {
  const { instanceId } = useInstanceId(nodeCode, bizId);
  return instanceId && <ApprovalDetail processInstanceId={instanceId} />;
}
