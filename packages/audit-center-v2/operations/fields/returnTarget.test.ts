import { changeReturnNode, getDefaultReturnTarget, setNodeReapprovers } from './returnTarget';

const start = { nodeId: 'start', nodeName: '发起申请', nodeType: 4 };
const [project, leader] = ['project', 'leader'].map(nodeId => ({ nodeId, nodeName: nodeId, nodeType: 1 }));

test('keeps the reviewers of each node until the approval is returned to an approver instead of the applicant', () => {
  const first = getDefaultReturnTarget([start, project, leader]);
  if (!first) throw new Error('no target');
  expect(first).toMatchObject({ nodeId: 'start', nodes: [{ nodeId: 'project' }, { nodeId: 'leader' }] });

  const reviewed = setNodeReapprovers(first, 'project', ['7', '8']);
  expect(reviewed.nodes).toEqual([
    { nodeId: 'project', operators: ['7', '8'] },
    { nodeId: 'leader', operators: [] },
  ]);

  const away = changeReturnNode(leader, reviewed);
  expect(away).toEqual({ nodeId: 'leader', nodeType: 1, nodes: [] });
  const back = setNodeReapprovers(changeReturnNode(start, away), 'leader', ['9']);
  expect(back.nodes).toEqual([{ nodeId: 'leader', operators: ['9'] }]);
  expect(getDefaultReturnTarget([])).toBeUndefined();
});
