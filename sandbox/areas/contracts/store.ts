import type { Account } from '../../accounts';
import { addDays } from '../../dates';
import { advanceStatus, type NextStatuses } from '../../statuses';
import type { Approvals } from '../approvals/store';
import { type Award, bidCategories } from '../bids/data';
import { getResultReleaseTime } from '../bids/progress';
import { applyDecisions } from './approvals';
import { type Contract, type ContractStatus, contractStatuses, createContract } from './data';

const FIRST_AWARDED = 315_000;

/** Stores the contracts between the group's companies and their suppliers. Both sides see the same contracts. */
export function createContracts(
  contracts: Contract[],
  awards: () => Award[],
  approvals: Pick<Approvals, 'findLatest'>,
) {
  /** Returns all contracts, after creating those of newly won tenders. */
  function getAll() {
    for (const { bid, winner } of awards()) {
      if (contracts.some(each => each.tenderNo === bid.bidBasicInfoNo && each.partyBName === winner)) continue;
      contracts.push(
        createContract(FIRST_AWARDED + contracts.length, {
          kind: bidCategories.indexOf(bid.systemCategory),
          partyAName: bid.orgName,
          partyBName: winner,
          projectName: bid.projectName,
          tenderNo: bid.bidBasicInfoNo,
          tenderName: bid.title,
          askedAt: bid.reached?.WON ?? addDays(getResultReleaseTime(bid), 22 + (bid.oldSysNo % 6)),
          amount: Math.round((bid.budget * 0.96) / 100) / 100,
        }),
      );
    }
    applyDecisions(contracts, approvals);
    return contracts.sort((a, b) => Date.parse(b.askedAt) - Date.parse(a.askedAt));
  }

  return {
    getPurchased: ({ user }: Account) => getAll().filter(({ partyAName }) => partyAName === user.companyName),
    /** Returns the contracts of a supplier, without those that the purchaser is still preparing. */
    getSupplied: ({ user }: Account) =>
      getAll().filter(
        ({ partyBName, status }) => partyBName === user.companyName && 'supplier' in contractStatuses[status],
      ),
    findByTender: (tenderNo: string) => getAll().find(contract => contract.tenderNo === tenderNo),

    /** Advances the contract of a tender to the next status that is reached outside the app. Returns the new status. */
    proceed(tenderNo: string) {
      const contract = getAll().find(each => each.tenderNo === tenderNo && nextStatuses[each.status]);
      return contract && advanceStatus(contract, nextStatuses);
    },
  };
}

export type Contracts = ReturnType<typeof createContracts>;

/** Next status for steps outside the app: the purchaser handles rejections, and both sides sign on a computer. */
const nextStatuses: NextStatuses<ContractStatus> = {
  CONFIRM_REJECTION: 'CONFIRMING',
  CONFIRMED: 'SIGNING',
  SIGNING: 'SIGNATURE_COMPLETED',
};
