/*
 * Runs canAnswer over a table of cases. In the last one both company codes are undefined, so a
 * bare comparison would wrongly call them equal.
 */
import { canAnswer } from './canAnswer';

test.each([
  ['its own company', { orderStatus: 'WAIT_CONFIRM', supOrgCode: '1' }, '1', true],
  ['its own company, once it is answered', { orderStatus: 'WAIT_DELIVER', supOrgCode: '1' }, '1', false],
  ['another company', { orderStatus: 'WAIT_CONFIRM', supOrgCode: '2' }, '1', false],
  ['nobody whose company is unknown', { orderStatus: 'WAIT_CONFIRM' }, undefined, false],
])('an order is answered by %s', (_, order, orgCode, may) => expect(canAnswer(order, orgCode)).toBe(may));
