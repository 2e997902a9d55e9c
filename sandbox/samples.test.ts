/** @jest-environment node */
import { expect, test } from '@jest/globals';
import { createAccounts } from './accounts';
import { createBids } from './areas/bids/data';
import { progressOf } from './areas/bids/progress';
import { createAllBids } from './areas/bids/store';
import { signedAt } from './areas/contracts/data';
import { createContractSamples } from './areas/contracts/samples';
import { createContracts } from './areas/contracts/store';
import { createOrders, ordersUnder, sumOf } from './areas/orders/data';
import { createTenders } from './areas/tenders/data';

const accounts = createAccounts();
const [supplier] = accounts;

test('a tender tells in its steps what the list says of its result', () => {
  const { bids } = createBids(supplier, 48, createTenders());
  const decided = bids.filter(({ status }) => status === 'WON' || status === 'LOST');
  expect(decided.length).toBeGreaterThan(0);
  for (const bid of decided) {
    expect(progressOf(bid, new Set()).at(-1)).toMatchObject({ nodeCode: 120, success: bid.status === 'WON' });
  }
});

test('what is ordered under a contract follows its signing and stays within its amount', () => {
  const { awards } = createAllBids(accounts, createTenders());
  const contracts = createContracts(createContractSamples(), awards, { latestOf: () => undefined }).suppliedBy(
    supplier,
  );
  const { orders } = createOrders(supplier, 37, contracts);
  const used = orders.flatMap(({ contract, time }) => (contract ? { contract, time } : []));
  expect(used.length).toBeGreaterThan(20);
  for (const { contract, time } of used) {
    expect(contracts).toContain(contract);
    expect(signedAt(contract) < time).toBe(true);
    expect(sumOf(ordersUnder(contract, orders)) / 10_000).toBeLessThan(contract.amount ?? 0);
  }
});
