import { getTimeFromNow } from '../../dates';
import { purchaser } from '../../samples/companies';
import { setStatus } from '../../statuses';
import { awardKind, contractKind } from '../approvals/flows';
import { type ApprovalSample, Status } from '../approvals/instances';
import type { Approvals } from '../approvals/store';
import type { Contract, ContractStatus } from './data';

const DAY = 86_400_000;

/** Approval status by the status of the contract. For all other statuses, the approval has passed. */
const approvalStatuses: Partial<Record<ContractStatus, ApprovalSample['status']>> = {
  UNDER_APPROVAL: Status.ACTIVE,
  APPROVAL_FAILED: Status.REJECT,
};

/**
 * Creates the approvals of awards and contracts. While a contract is being prepared, the award's approval is still
 * open.
 */
export const createContractApprovals = (contracts: Contract[]): ApprovalSample[] =>
  contracts.flatMap(({ sysNo, name, tenderName, projectName, partyAName, partyBName, amount = 0, status, askedAt }) => {
    if (partyAName !== purchaser.name) return [];
    const bill = { supplier: partyBName, project: projectName, amount: Math.round(amount * 10_000) };
    const created = Date.parse(askedAt);
    const isBegun = status === 'PREPARATION';
    const award = {
      kind: awardKind,
      bizId: `award-${sysNo}`,
      title: `${tenderName}定标结果`,
      bill: { ...bill, description: '经评标委员会综合评审，该单位技术方案响应充分，价格合理，推荐为第一中标候选人。' },
      time: isBegun ? undefined : created - 5 * DAY,
      status: isBegun ? Status.ACTIVE : Status.PASS,
    };
    if (isBegun) return award;
    const signing = {
      kind: contractKind,
      bizId: String(sysNo),
      title: name,
      bill,
      time: status === 'UNDER_APPROVAL' ? undefined : created,
      status: approvalStatuses[status] ?? Status.PASS,
    };
    return [award, signing];
  });

/** Updates the status of contracts whose approval has been decided in the meantime. */
export function applyDecisions(contracts: Contract[], approvals: Pick<Approvals, 'findLatest'>) {
  for (const contract of contracts.filter(({ status }) => status === 'UNDER_APPROVAL')) {
    const decided = approvals.findLatest(contractKind.code, String(contract.sysNo))?.status;
    if (decided === Status.PASS) {
      setStatus(contract, 'CONFIRMING');
      contract.askedAt = getTimeFromNow(0);
    }
    if (decided === Status.REJECT) setStatus(contract, 'APPROVAL_FAILED');
  }
}
