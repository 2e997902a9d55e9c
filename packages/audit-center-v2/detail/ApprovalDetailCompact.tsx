import { useInstanceId } from '../instance/useInstanceId';
import { ApprovalDetail } from './ApprovalDetail';

type ApprovalDetailCompactProps = { nodeCode: string; bizId: string };

/** The newest approval of a business record, to be read within another package's screen. */
export function ApprovalDetailCompact({ nodeCode, bizId }: ApprovalDetailCompactProps) {
  const { instanceId } = useInstanceId(nodeCode, bizId);
  return instanceId && <ApprovalDetail processInstanceId={instanceId} />;
}
