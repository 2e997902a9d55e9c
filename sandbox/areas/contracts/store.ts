import type { Account } from '../../accounts';
import { daysAfter } from '../../dates';
import { type OutsideTheApp, proceed } from '../../moves';
import type { Approvals } from '../approvals/store';
import { type Award, bidCategories } from '../bids/data';
import { resultReleaseOf } from '../bids/progress';
import { settle } from './approvals';
import { type Contract, type ContractStatus, contractStatuses, writeContract } from './data';

const FIRST_AWARDED = 315_000;

/** All contracts of the group's companies with their suppliers: both sides see the same ones. */
export function createContracts(contracts: Contract[], awards: () => Award[], approvals: Pick<Approvals, 'latestOf'>) {
  /** A tender that has been won brings its contract. */
  function all() {
    for (const { bid, winner } of awards()) {
      if (contracts.some(each => each.tenderNo === bid.bidBasicInfoNo && each.partyBName === winner)) continue;
      contracts.push(
        writeContract(FIRST_AWARDED + contracts.length, {
          kind: bidCategories.indexOf(bid.systemCategory),
          partyAName: bid.orgName,
          partyBName: winner,
          projectName: bid.projectName,
          tenderNo: bid.bidBasicInfoNo,
          tenderName: bid.title,
          askedAt: bid.reached?.WON ?? daysAfter(resultReleaseOf(bid), 22 + (bid.oldSysNo % 6)),
          amount: Math.round((bid.budget * 0.96) / 100) / 100,
        }),
      );
    }
    settle(contracts, approvals);
    return contracts.sort((a, b) => Date.parse(b.askedAt) - Date.parse(a.askedAt));
  }

  return {
    purchasedBy: ({ user }: Account) => all().filter(({ partyAName }) => partyAName === user.companyName),
    /** Without those that the purchaser still prepares. */
    suppliedBy: ({ user }: Account) =>
      all().filter(
        ({ partyBName, status }) => partyBName === user.companyName && 'supplier' in contractStatuses[status],
      ),
    ofTender: (tenderNo: string) => all().find(contract => contract.tenderNo === tenderNo),

    /** Gives the status that a tender's contract has come to once the purchaser has gone on. */
    proceed(tenderNo: string) {
      const contract = all().find(each => each.tenderNo === tenderNo && outsideTheApp[each.status]);
      return contract && proceed(contract, outsideTheApp);
    },
  };
}

export type Contracts = ReturnType<typeof createContracts>;

/** The purchaser answers objections; seals are put on a computer. */
const outsideTheApp: OutsideTheApp<ContractStatus> = {
  CONFIRM_REJECTION: 'CONFIRMING',
  CONFIRMED: 'SIGNING',
  SIGNING: 'SIGNATURE_COMPLETED',
};
