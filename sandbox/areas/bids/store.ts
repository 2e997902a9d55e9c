import { type Account, perAccount } from '../../accounts';
import type { Tender } from '../tenders/data';
import { type Award, createBids } from './data';

/** How many tenders each of them takes part in. */
const counts: Record<string, number> = { supplier: 48, supplier2: 7 };

/** The bids of all suppliers. */
export function createAllBids(accounts: Account[], tenders: Tender[]) {
  const storeOf = perAccount(account => createBids(account, counts[account.loginName] ?? 0, tenders));
  const wonBy = (account: Account) => storeOf(account).bids.filter(({ status }) => status === 'WON');
  return {
    storeOf,
    wonBy,
    awards: () =>
      accounts.flatMap(account => wonBy(account).map((bid): Award => ({ bid, winner: account.user.companyName }))),
    /** For every supplier that takes part in the tender. */
    proceed: (number: string) => accounts.map(account => storeOf(account).proceed(number)).find(Boolean),
  };
}

export type Bids = ReturnType<typeof createAllBids>;
