import { minutesFromNow } from '../../dates';
import { moveTo } from '../../moves';
import { purchaser } from '../../samples/cast';
import { awardKind, contractKind } from '../approvals/flows';
import { type SentRecord, Status } from '../approvals/instances';
import type { Approvals } from '../approvals/store';
import type { Contract, ContractStatus } from './data';

const DAY = 86_400_000;

/** How the approval of a contract stands by the contract's status; those further on have passed. */
const approvalStatuses: Partial<Record<ContractStatus, SentRecord['status']>> = {
  UNDER_APPROVAL: Status.ACTIVE,
  APPROVAL_FAILED: Status.REJECT,
};

/** Awards and contracts: who wins a tender is still being decided while the contract is written. */
export const approvalsOfContracts = (contracts: Contract[]): SentRecord[] =>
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

/** Writes down what the approval center has decided since. */
export function settle(contracts: Contract[], approvals: Pick<Approvals, 'latestOf'>) {
  for (const contract of contracts.filter(({ status }) => status === 'UNDER_APPROVAL')) {
    const decided = approvals.latestOf(contractKind.code, String(contract.sysNo))?.status;
    if (decided === Status.PASS) {
      moveTo(contract, 'CONFIRMING');
      contract.askedAt = minutesFromNow(0);
    }
    if (decided === Status.REJECT) moveTo(contract, 'APPROVAL_FAILED');
  }
}
