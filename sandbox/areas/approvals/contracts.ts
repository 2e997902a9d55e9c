import { minutesFromNow } from '../../dates';
import { awardKind, contractKind } from './flows';
import { Status, type Subject } from './instances';
import type { Approvals } from './store';

const DAY = 86_400_000;

/** What approvers need to know of a purchaser's contract; its amount is in ten-thousands of yuan. */
type Contract = {
  sysNo: number;
  name: string;
  tenderName: string;
  projectName: string;
  partyBName: string;
  amount?: number;
  status: string;
  askedAt: string;
};

const underApproval = 'UNDER_APPROVAL';
const reached: Record<string, Subject['status']> = { [underApproval]: Status.ACTIVE, APPROVAL_FAILED: Status.REJECT };

/** Awards and contracts: who wins a tender is still being decided while the contract is written. */
export const approvedContracts = (contracts: Contract[]): Subject[] =>
  contracts.flatMap(({ sysNo, name, tenderName, projectName, partyBName, amount = 0, status, askedAt }) => {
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
      time: status === underApproval ? undefined : created,
      status: reached[status] ?? Status.PASS,
    };
    return [award, signing];
  });

/** Writes down what the approval center has decided since. */
export function settleContracts(contracts: Pick<Contract, 'sysNo' | 'status'>[], approvals: Approvals) {
  for (const contract of contracts.filter(({ status }) => status === underApproval)) {
    const decided = approvals.latestOf(contractKind.code, String(contract.sysNo))?.status;
    if (decided === Status.PASS) Object.assign(contract, { status: 'CONFIRMING', askedAt: minutesFromNow(0) });
    if (decided === Status.REJECT) Object.assign(contract, { status: 'APPROVAL_FAILED' });
  }
}
