/*
 * Checks how node records become timeline entries, tips and icons. The table varies one completed
 * node to cover merging, missing operators and the precedence of the node's status over
 * rejections. The second test covers the details of single approvers: target, time and
 * attachments.
 */
import { ApprovalNodeStatus, ApprovalType, NodeRecordsType, OperationType } from '../codes';
import type { ApprovalNodeRecord, ApprovalOperator } from '../records';
import { getApprovalNodeIcon, toTimelineNode } from './timeline';

const { AUDIT, CC, END } = NodeRecordsType;
const { NOT_START, IN_PROGRESS, COMPLETED } = ApprovalNodeStatus;

/**
 * `more` is spread last, so it can add fields or replace the defaults.
 */
const by = (name: string, operationType: OperationType, more: ApprovalOperator = {}) => ({
  assigneeUser: { name },
  operationType,
  ...more,
});
const agreed = by('赵工', OperationType.AGREE);
const rejected = by('钱工', OperationType.REJECT);

// Each string in `names` stands for one entry. Two strings mean separate entries, while '赵工钱工' is
// a single entry that contains both names. An empty operator list removes the tip, but an
// undefined one keeps it.
test.each<[string, Partial<ApprovalNodeRecord>, { names: string[]; tip: string; icon: string }]>([
  ['only approvals', { operators: [agreed, agreed] }, { names: ['赵工', '赵工'], tip: '一人通过即可', icon: 'passed' }],
  ['a rejection', { operators: [agreed, rejected] }, { names: ['赵工', '钱工'], tip: '一人通过即可', icon: 'refuse' }],
  ['no operators', { operators: [] }, { names: [], tip: '', icon: 'passed' }],
  ['unknown operators', { operators: undefined }, { names: [], tip: '一人通过即可', icon: 'passed' }],
  [
    'the status "not started"',
    { status: NOT_START, operators: [agreed, rejected] },
    { names: ['赵工钱工'], tip: '一人通过即可', icon: 'end' },
  ],
  [
    'users who receive a copy',
    { type: CC, operators: [agreed, rejected] },
    { names: ['赵工钱工'], tip: '一人通过即可', icon: 'passed' },
  ],
  ['the type "end"', { type: END, operators: [agreed] }, { names: [], tip: '一人通过即可', icon: 'passed' }],
  [
    'the status "in progress"',
    { status: IN_PROGRESS, operators: [rejected] },
    { names: ['钱工'], tip: '一人通过即可', icon: 'waiting' },
  ],
])('converts a node with %s', (_, record, { names, tip, icon }) => {
  // The record of each case is spread last and overrides these defaults, even with an explicit
  // `undefined` for `operators`.
  const node = toTimelineNode({
    name: '会签',
    type: AUDIT,
    status: COMPLETED,
    approvalType: ApprovalType.OR_SIGN,
    ...record,
  });
  expect(node.approvers.map(approver => approver.names.join(''))).toEqual(names);
  expect(node.tip).toBe(tip);
  expect(getApprovalNodeIcon(node)).toBe(`approval-${icon}`);
});

test('shows the time, target and attachments of each approver', () => {
  // The expected text is 12/30 23:30, the time at UTC+8. Formatting in UTC would give 15:30
  // instead.
  const time = Date.parse('2026-12-30T23:30:00+08:00');
  const attachments = [{ fileName: '比价表.xlsx', fileKey: 'a/1' }];
  // The first two operators have both a user and a node as possible targets, so the result proves
  // that the operation decides which one is used. `RETURN` yields no target although a node name
  // is present.
  const operators = [
    by('赵工', OperationType.TRANSFER, {
      forwardUser: { name: '孙工' },
      rollbackTaskName: '初审',
      operationTime: `${time}`,
    }),
    by('钱工', OperationType.BACK, { forwardUser: { name: '孙工' }, rollbackTaskName: '初审', attachments }),
    by('李工', OperationType.RETURN, { rollbackTaskName: '初审' }),
  ];
  const { approvers } = toTimelineNode({ name: '会签', type: AUDIT, status: COMPLETED, operators });
  expect(approvers.map(({ status, date }) => [status.to, date])).toEqual([
    ['孙工', '12/30 23:30'],
    ['初审', undefined],
    [undefined, undefined],
  ]);
  expect(approvers[1].attachments).toEqual([{ filename: '比价表.xlsx', url: 'a/1' }]);
});
