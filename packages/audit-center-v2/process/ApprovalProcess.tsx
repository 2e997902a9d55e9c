import type { ApprovalNodeRecord } from '../records';

type ApprovalProcessProps = {
  detailProcessInstanceId: string;
  /** Asks for another application of the same business record. */
  setDetailProcessInstanceId: (processInstanceId: string) => void;
  nodeRecords?: ApprovalNodeRecord[];
};

export function ApprovalProcess(_: ApprovalProcessProps) {
  return null;
}
