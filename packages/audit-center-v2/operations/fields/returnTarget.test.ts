/*
 * Follows one target through default selection, choosing reviewers, switching to an approver and
 * switching back to the applicant.
 */
import { changeApprovalReturnTarget, getDefaultApprovalReturnTarget, setNodeReapprovers } from './returnTarget';

/**
 * Type 4 marks the applicant's node, so it gets no entry among the reviewers below.
 */
const start = { nodeId: 'start', nodeName: '发起申请', nodeType: 4 };
const [project, leader] = ['project', 'leader'].map(nodeId => ({ nodeId, nodeName: nodeId, nodeType: 1 }));

test('keeps the reviewers of each node until the approval is returned to an approver instead of the applicant', () => {
  const first = getDefaultApprovalReturnTarget([start, project, leader]);
  if (!first) throw new Error('no target');
  expect(first).toMatchObject({ nodeId: 'start', nodes: [{ nodeId: 'project' }, { nodeId: 'leader' }] });

  const reviewed = setNodeReapprovers(first, 'project', ['7', '8']);
  expect(reviewed.nodes).toEqual([
    { nodeId: 'project', operators: ['7', '8'] },
    { nodeId: 'leader', operators: [] },
  ]);

  const away = changeApprovalReturnTarget(leader, reviewed);
  expect(away).toEqual({ nodeId: 'leader', nodeType: 1, nodes: [] });
  // The detour has emptied the list, so 'leader' is appended as a new entry and the earlier choice
  // of 7 and 8 for 'project' doesn't return.
  const back = setNodeReapprovers(changeApprovalReturnTarget(start, away), 'leader', ['9']);
  expect(back.nodes).toEqual([{ nodeId: 'leader', operators: ['9'] }]);
  expect(getDefaultApprovalReturnTarget([])).toBeUndefined();
});
