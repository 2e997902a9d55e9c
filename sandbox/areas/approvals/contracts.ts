import { companyNamed } from '../../samples/cast';
import { createPurchaserContracts, type PurchaserContract } from '../purchaser-contracts/data';
import { awardKind, contractKind } from './flows';
import { Status, type Subject } from './instances';
import type { Approvals } from './store';

const DAY = 86_400_000;

/** Awards and contracts of the purchasing company: who wins a tender is decided while the contract is being written. */
export const approvedContracts = (): Subject[] =>
  createPurchaserContracts(companyNamed('华中公司').name).flatMap(contract => {
    const { sysNo, name, tenderName, status, partyBName: supplier, projectName: project, amount } = contract;
    const bill = { supplier, project, amount: amount * 10_000 };
    const created = Date.parse(contract.createdAt);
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
      status: approvalOf[status] ?? Status.PASS,
    };
    return [award, signing];
  });

const approvalOf: Partial<Record<PurchaserContract['status'], Subject['status']>> = {
  UNDER_APPROVAL: Status.ACTIVE,
  APPROVAL_FAILED: Status.REJECT,
};

/** Writes down what the approval center has decided since. */
export function settleContracts(contracts: PurchaserContract[], approvals: Approvals) {
  for (const contract of contracts.filter(({ status }) => status === 'UNDER_APPROVAL')) {
    const decided = approvals.latestOf(contractKind.code, String(contract.sysNo))?.status;
    if (decided === Status.PASS) contract.status = 'CONFIRMING';
    if (decided === Status.REJECT) contract.status = 'APPROVAL_FAILED';
  }
  return contracts;
}
