import { type Account, memoizeByAccount } from '../../accounts';
import type { Tender } from '../tenders/data';
import { type Award, createBids } from './data';

/** Number of sample bids by login name. */
const counts: Record<string, number> = { supplier: 48, supplier2: 7 };

/** Creates the bids of all suppliers. */
export function createAllBids(accounts: Account[], tenders: Tender[]) {
  const getStore = memoizeByAccount(account => createBids(account, counts[account.loginName] ?? 0, tenders));
  const getWonBids = (account: Account) => getStore(account).bids.filter(({ status }) => status === 'WON');
  return {
    getStore,
    getWonBids,
    awards: () =>
      accounts.flatMap(account => getWonBids(account).map((bid): Award => ({ bid, winner: account.user.companyName }))),
    /** Advances the bids of all suppliers that take part in the tender. */
    proceed: (number: string) => accounts.map(account => getStore(account).proceed(number)).find(Boolean),
  };
}

export type Bids = ReturnType<typeof createAllBids>;
