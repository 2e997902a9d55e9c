/*
 * Checks which actions and remarks `parseProcessData` derives from a step, the contract's status
 * and the app that displays it. The first table compares the titles of the actions, the second the
 * description rows.
 */
import type { ContractDetailRecord, ContractProcessNode } from '../records';
import { parseProcessData } from './processData';

const app = { appName: 'merridan' } as const;
const sibling = { appName: 'tandrel', companyId: 58001 } as const;
/**
 * The company ID is a string here but a number in `sibling`, so the cases that expect a button
 * also check that the two forms match.
 */
const permission = { bexmontCompanyId: '58001', bexmontAuth: 'COMPLETE_SIGNATURE', havePermissionView: true } as const;
const signing: ContractDetailRecord = { status: 'SIGNING', signWay: 'ONLINE', originalContractSignatureNo: 'QZ1' };

/**
 * Wraps the node in a one-step process that is in progress, so the results depend on the contract
 * and the viewer.
 */
const getActionTitles = (
  node: ContractProcessNode['node'],
  contract: ContractDetailRecord,
  viewer: typeof app | typeof sibling,
) => parseProcessData([{ node, status: 'PROGRESSING' }], contract, viewer)[0].actions.map(({ title }) => title);

// Columns are the case name, step, contract, viewer and expected titles. In "别家权限" the permission
// belongs to company 1 instead of 58001, so no action is expected.
test.each([
  ['待确认', 'CONFIRMATION', { status: 'CONFIRMING' }, app, ['确认', '驳回']],
  ['确认后', 'CONFIRMATION', { status: 'CONFIRMED' }, app, []],
  ['其他步骤', 'SIGNATURE', { ...signing, status: 'CONFIRMING' }, app, []],
  ['线上签章', 'SIGNATURE', signing, app, ['请至<工作台-签章>进行签署']],
  ['线下签章', 'SIGNATURE', { ...signing, signWay: 'OFFLINE' }, app, []],
  ['解除中', 'TERMINATION', { ...signing, status: 'TERMINATING' }, app, []],
  ['可查看', 'SIGNATURE', { ...signing, bexmontAuthInfos: [permission] }, sibling, ['去查看']],
  [
    '可签署',
    'SIGNATURE',
    { ...signing, bexmontAuthInfos: [{ ...permission, havePermissionSign: true }] },
    sibling,
    ['去签署'],
  ],
  ['别家权限', 'SIGNATURE', { ...signing, bexmontAuthInfos: [{ ...permission, bexmontCompanyId: 1 }] }, sibling, []],
  ['无权限', 'SIGNATURE', signing, sibling, []],
] as const)('%s: shows the actions that are allowed in the step', (_, node, contract, viewer, titles) => {
  expect(getActionTitles(node, contract as ContractDetailRecord, viewer)).toEqual(titles);
});

// A finished step of a confirmed contract shows its remark, or "无" without one. If either the
// contract or the step isn't that far, no row is expected.
test.each([
  ['CONFIRMED', 'FINISH', undefined, ['备注: 无']],
  ['CONFIRMED', 'FINISH', '同意', ['备注: 同意']],
  ['CONFIRMING', 'PROGRESSING', undefined, []],
  ['CONFIRMED', 'INITIALIZATION', undefined, []],
] as const)('shows the remark of a %s contract whose step is %s', (status, nodeStatus, note, rows) => {
  const node: ContractProcessNode = { node: 'CONFIRMATION', status: nodeStatus, note };
  expect(parseProcessData([node], { status }, app)[0].description).toEqual(rows);
});
