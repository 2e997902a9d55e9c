/*
 * Changes a running approval when a user forwards, adds approvers, returns, copies, revokes or
 * resubmits. The functions work in place on the instance, and the order of `nodes` is both its
 * history and its remaining path. Going back doesn't reopen finished nodes: copies with the same
 * `nodeId` are inserted behind them, and `openNextNode` continues from there. `returnToApplicant`
 * stores the `reviewers` that `resubmit` later uses and clears.
 */
import { ApprovalType, NodeType } from './flows';
import {
  Action,
  closeNode,
  createOperation,
  decideTask,
  getCurrentNode,
  type Instance,
  type InstanceNode,
  NodeStatus,
  type Operation,
  openNextNode,
  type Remark,
  Status,
} from './instances';
import type { Person } from './people';

/** The caller has to check first that the task is open and belongs to the user. */

export function forwardTask(instance: Instance, task: Operation, to: Person, remark: Remark) {
  getCurrentNode(instance)?.operations.push(createOperation(to, Action.IN_PROGRESS));
  // The fixed fields come after `remark`, so they win over fields of the same name in it.
  Object.assign(task, remark, { action: Action.TRANSFER, forwardUser: to, time: Date.now() });
  instance.updateTime = Date.now();
}

/**
 * Adds approvers to an approval. If one approver is enough, they join the current node. Otherwise they get a new node
 * before or after it.
 */
export function addApprovers(
  instance: Instance,
  task: Operation,
  { people, isBefore, remark }: { people: Person[]; isBefore: boolean; remark: Remark },
) {
  const node = getCurrentNode(instance);
  if (!node) return;
  const time = Date.now();
  instance.updateTime = time;
  const content = people.map(({ name }) => name).join('、');
  const action = isBefore ? Action.ADD_SIGN_BEFORE : Action.ADD_SIGN_AFTER;

  // The new approvers join as open operations and the user's own task stays as it is. The note
  // goes to the front, so it stands before all decisions of the node.
  if (node.approvalType === ApprovalType.ANY) {
    const note = createOperation(task.user, action, { ...remark, time, content });
    node.operations.unshift(note);
    node.operations.push(...people.map(user => createOperation(user, Action.IN_PROGRESS)));
    return;
  }

  // The time in the id makes this a node of its own. With the id of the current node, the filters
  // for duplicates below would drop one of the two.
  const added: InstanceNode = {
    nodeId: `${node.nodeId}-${time}`,
    name: `${node.name}（加签）`,
    type: NodeType.AUDIT,
    approvalType: ApprovalType.ALL,
    users: people,
    chosenBy: 'flow',
    status: NodeStatus.NOT_START,
    operations: people.map(user => createOperation(user, Action.NOT_START)),
  };
  const place = instance.nodes.indexOf(node);
  if (isBefore) {
    added.operations.unshift(createOperation(task.user, action, { ...remark, time, content }));
    // The current node has to wait for the added one, so its open tasks and its status go back to
    // not started. Decisions already made in it are kept.
    for (const operation of node.operations) {
      if (operation.action === Action.IN_PROGRESS) operation.action = Action.NOT_START;
    }
    node.status = NodeStatus.NOT_START;
    instance.nodes.splice(place, 0, added);
    openNextNode(instance, time);
  } else {
    // Inserted before `decideTask` runs, so that the new node is already in place if this decision
    // completes the current one.
    instance.nodes.splice(place + 1, 0, added);
    decideTask(instance, task, true, remark, time);
    // Has to follow `decideTask`, so that the task ends up with this action and the names of the
    // added people.
    Object.assign(task, { action, content });
  }
}

/** Returns the nodes that an approval has passed, without duplicates: the applicant's node and all approved ones. */
export function getPassedNodes({ nodes, from }: Instance) {
  // A completed node counts only if somebody agreed in it. A repeated node appears in `nodes`
  // several times under one `nodeId`, and the first passed occurrence is kept.
  const passed = nodes.filter(({ type, status, operations }, index) => {
    if (type === NodeType.BEGIN) return index === 0;
    return type === NodeType.AUDIT && status === NodeStatus.COMPLETED && getApprovers(operations).length > 0;
  });
  const unique = passed.filter(({ nodeId }, index) => passed.findIndex(node => node.nodeId === nodeId) === index);
  return unique.map(node => ({
    node,
    approvers: node.type === NodeType.BEGIN ? [from] : getApprovers(node.operations),
  }));
}

const getApprovers = (operations: Operation[]) =>
  operations.filter(({ action }) => action === Action.AGREE).map(({ user }) => user);

/** Returns an approval to an earlier node. All nodes from there on have to approve again. */
export function returnToNode(instance: Instance, task: Operation, target: InstanceNode, remark: Remark) {
  // `target` has to be an element of `instance.nodes` itself, not a copy, because `indexOf` looks
  // for the same object. If no node is open, nothing changes.
  const node = closeCurrentNode(instance, task, { ...remark, rollbackTaskName: target.name });
  if (!node) return;
  const { nodes } = instance;
  const again = getNodesBetween(nodes, nodes.indexOf(target), nodes.indexOf(node));
  // Example: in begin, project, supplier, leader, end, the leader returns to project. Copies of
  // project, supplier and leader are inserted at index 4, and end moves to index 7.
  nodes.splice(nodes.indexOf(node) + 1, 0, ...again.map(passed => createRepeatedNode(passed)));
  openNextNode(instance);
}

/**
 * Returns an approval to the applicant, who can resubmit it. `reviewers` are the approvers who then have to approve
 * again.
 */
export function returnToApplicant(
  instance: Instance,
  task: Operation,
  reviewers: Instance['reviewers'],
  remark: Remark,
  time = Date.now(),
) {
  closeCurrentNode(instance, task, { ...remark, rollbackTaskName: instance.nodes[0].name }, time);
  instance.status = Status.PROCESSING;
  instance.reviewers = reviewers;
}

/** Sends a copy of the approval to more users. Doesn't affect its progress. */
export function sendCopies(instance: Instance, people: Person[], remark: Remark, time = Date.now()) {
  // Users who already have a copy aren't added again, but the new node below still lists everyone
  // in `people`.
  instance.copies.push(...people.filter(({ id }) => !instance.copies.some(copy => copy.id === id)));
  const { nodes } = instance;
  // The node goes behind the completed ones and before the first that is open, waiting or the end.
  // It is created as completed, so nobody has to act on it.
  const place = nodes.findIndex(({ type, status }) => type === NodeType.END || status !== NodeStatus.COMPLETED);
  nodes.splice(place, 0, {
    nodeId: `copy-${time}`,
    name: '抄送',
    type: NodeType.CC,
    users: people,
    status: NodeStatus.COMPLETED,
    operations: people.map(user => createOperation(user, Action.CC, { ...remark, time })),
  });
}

export function revoke(instance: Instance, comment?: string, time = Date.now()) {
  const operation = createOperation(instance.from, Action.CANCEL, { time, comment });
  const node = getCurrentNode(instance);
  if (node) {
    closeNode(node);
    node.operations.push(operation);
  }
  instance.status = Status.CANCEL;
  instance.updateTime = time;
}

export function resubmit(instance: Instance) {
  const { nodes, from, reviewers } = instance;
  // Everything up to the last completed node is history, and the repeated nodes go right behind
  // it. Copy nodes are completed too, so the last approval node is searched for separately.
  const last = nodes.findLastIndex(({ status }) => status === NodeStatus.COMPLETED);
  const left = nodes.slice(0, last + 1).findLast(({ type }) => type === NodeType.AUDIT);
  // Without `reviewers`, every approval node so far is repeated in full. With them, a node keeps
  // only its listed users and drops out if none remain. Example: the leader returned the approval
  // and only the manager is listed for project. Then project and leader are repeated, and supplier
  // is left out.
  const again = getNodesBetween(nodes, 1, last).flatMap(node => {
    if (node === left || !reviewers) return [createRepeatedNode(node)];
    const users = node.users.filter(({ id }) => reviewers.get(node.nodeId)?.includes(id));
    return users.length > 0 ? [createRepeatedNode({ ...node, users })] : [];
  });
  const sentAgain: InstanceNode = {
    nodeId: `again-${Date.now()}`,
    name: '重新提交',
    type: NodeType.REOPEN,
    users: [],
    status: NodeStatus.COMPLETED,
    operations: [createOperation(from, Action.RESUBMIT, { time: Date.now() })],
  };
  nodes.splice(last + 1, 0, sentAgain, ...again);
  instance.status = Status.ACTIVE;
  instance.reviewers = undefined;
  openNextNode(instance);
}

/**
 * Shared by both kinds of return. `action` and `time` come after `note`, so the task is recorded
 * as sent back whatever the note holds.
 */
function closeCurrentNode(instance: Instance, task: Operation, note: Partial<Operation>, time = Date.now()) {
  const node = getCurrentNode(instance);
  if (!node) return undefined;
  Object.assign(task, note, { action: Action.BACK, time });
  closeNode(node);
  instance.updateTime = time;
  return node;
}

/** Returns the approval nodes from one index to another, without duplicates. */
const getNodesBetween = (nodes: InstanceNode[], first: number, last: number) =>
  nodes
    .slice(first, last + 1)
    .filter(({ type }) => type === NodeType.AUDIT)
    .filter((node, index, way) => way.findIndex(({ nodeId }) => nodeId === node.nodeId) === index);

/**
 * Gets its own list of operations, so the decisions of the first round stay untouched. Approvers
 * who joined by forwarding are in `operations` but not in `users`, so the copy doesn't ask them
 * again.
 */
const createRepeatedNode = (node: InstanceNode): InstanceNode => ({
  ...node,
  status: NodeStatus.NOT_START,
  operations: node.users.map(user => createOperation(user, Action.NOT_START)),
});
