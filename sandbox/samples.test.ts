/** @jest-environment node */
import { expect, test } from '@jest/globals';
import { createAccounts } from './accounts';
import { createBids } from './areas/bids/data';
import { getBidProgress } from './areas/bids/progress';
import { createAllBids } from './areas/bids/store';
import { getSignedTime } from './areas/contracts/data';
import { createContractSamples } from './areas/contracts/samples';
import { createContracts } from './areas/contracts/store';
import { createOrders, getOrdersUnderContract, sumOrderAmounts } from './areas/orders/data';
import { createTenders } from './areas/tenders/data';

const accounts = createAccounts();
const [supplier] = accounts;

test('shows the same result in a bid’s steps as in the list', () => {
  const { bids } = createBids(supplier, 48, createTenders());
  const decided = bids.filter(({ status }) => status === 'WON' || status === 'LOST');
  // Without this check the test would pass with no decided bids, because the loop would never run.
  expect(decided.length).toBeGreaterThan(0);
  for (const bid of decided) {
    expect(getBidProgress(bid, new Set()).at(-1)).toMatchObject({ nodeCode: 120, success: bid.status === 'WON' });
  }
});

test('places orders only after the contract is signed and within its amount', () => {
  const { awards } = createAllBids(accounts, createTenders());
  // The supplier's contracts come from both the fixed samples and the awards of won bids, and the
  // orders are then created from this list.
  const contracts = createContracts(createContractSamples(), awards, { findLatest: () => undefined }).getSupplied(
    supplier,
  );
  const { orders } = createOrders(supplier, 37, contracts);
  // Orders without a contract are left out, since neither rule applies to them.
  const used = orders.flatMap(({ contract, time }) => (contract ? { contract, time } : []));
  expect(used.length).toBeGreaterThan(20);
  for (const { contract, time } of used) {
    expect(contracts).toContain(contract);
    expect(getSignedTime(contract) < time).toBe(true);
    // The sum is divided by 10,000 to match the unit of the contract's amount: orders of 250,000
    // count as 25. A contract without an amount counts as 0, so an order under it fails the test.
    expect(sumOrderAmounts(getOrdersUnderContract(contract, orders)) / 10_000).toBeLessThan(contract.amount ?? 0);
  }
});
