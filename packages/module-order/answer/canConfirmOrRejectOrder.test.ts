/*
 * Runs canConfirmOrRejectOrder over a table of status and company combinations. The last case
 * guards against two undefined company codes counting as a match, which plain equality would
 * allow.
 */
import { canConfirmOrRejectOrder } from './canConfirmOrRejectOrder';

test.each([
  ['accepts the company that received the order', { orderStatus: 'WAIT_CONFIRM', supOrgCode: '1' }, '1', true],
  [
    'rejects that company after it has confirmed the order',
    { orderStatus: 'WAIT_DELIVER', supOrgCode: '1' },
    '1',
    false,
  ],
  ['rejects another company', { orderStatus: 'WAIT_CONFIRM', supOrgCode: '2' }, '1', false],
  ['rejects a user whose company is unknown', { orderStatus: 'WAIT_CONFIRM' }, undefined, false],
])('%s', (_, order, orgCode, expected) => expect(canConfirmOrRejectOrder(order, orgCode)).toBe(expected));
