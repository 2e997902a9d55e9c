/*
 * Checks how `instanceNodes` builds the nodes of a submission: which nodes it leaves out, and how
 * the flow's operators and the applicant's selections combine row by row. `link` makes a node
 * whose approvers the applicant selects, so each case states only what differs from that.
 */
import { type ApprovalFlowLink, instanceNodes } from './flows';

const [li, wang, zhao] = ['李', '王', '赵'].map((name, index) => ({ id: String(index + 1), name }));

const link = (nodeId: string, rest: Partial<ApprovalFlowLink> = {}): ApprovalFlowLink => ({
  level: 2,
  nodeId,
  title: nodeId,
  selectType: 1,
  selectScope: 1,
  ...rest,
});

test('sends only the nodes whose approvers the applicant can select', () => {
  const links = [
    link('first', { level: 0 }),
    link('by flow', { selectType: 2, operators: [{ users: [li] }] }),
    link('by role', { selectType: 3, operators: [{ roleId: 'R1' }] }),
    link('own'),
    link('last', { level: 999 }),
  ];
  // `own` has neither operators nor a selection, so it is sent without an operator list.
  expect(instanceNodes(links, {})).toEqual([{ level: 2, nodeId: 'own' }]);
});

test('sends the users of a row instead of its role, and keeps the other rows when one changes', () => {
  const links = [
    link('a', { operators: [{ users: [li], roleId: 'R1' }, { roleId: 'R2' }, {}] }),
    // Parallel nodes have the same level.
    link('b', { operators: [] }),
  ];
  expect(instanceNodes(links, {})).toEqual([
    { level: 2, nodeId: 'a', operators: [{ userId: '1' }, { roleId: 'R2' }] },
    { level: 2, nodeId: 'b' },
  ]);
  // Row 0 of `a` now sends users 2 and 3 instead of 1. Row 1 has no selection and still sends R2,
  // and the empty row 2 adds nothing. `b` counts as having one empty row, which gives its
  // selection at index 0 a place.
  expect(instanceNodes(links, { a: { 0: [wang, zhao] }, b: { 0: [li] } })).toEqual([
    { level: 2, nodeId: 'a', operators: [{ userId: '2' }, { userId: '3' }, { roleId: 'R2' }] },
    { level: 2, nodeId: 'b', operators: [{ userId: '1' }] },
  ]);
});
