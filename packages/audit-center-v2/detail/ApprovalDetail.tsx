import { EmptyView } from '@pelloq/ui-kit/empty';
import type { ApprovalListSearchType } from '../codes';

type ApprovalDetailProps = {
  processInstanceId: string;
  /** The list it was opened from; without one there is nothing to be done with the instance. */
  searchType?: ApprovalListSearchType;
};

export function ApprovalDetail({ processInstanceId }: ApprovalDetailProps) {
  return <EmptyView title={processInstanceId} />;
}
