/** @jest-environment node */
import { expect, test } from '@jest/globals';
import { createAccounts } from './accounts';
import { createBids } from './areas/bids/data';
import { progressOf } from './areas/bids/progress';
import { createTenders } from './areas/tenders/data';

const [supplier] = createAccounts();

test('a tender tells in its steps what the list says of its result', () => {
  const { bids } = createBids(supplier, 48, createTenders());
  const decided = bids.filter(({ status }) => status === 'WON' || status === 'LOST');
  expect(decided.length).toBeGreaterThan(0);
  for (const bid of decided) {
    expect(progressOf(bid, new Set()).at(-1)).toMatchObject({ nodeCode: 120, success: bid.status === 'WON' });
  }
});
