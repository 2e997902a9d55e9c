/*
 * Changes a running approval by other means than a plain decision: handing a task on, adding
 * approvers, going back, sending copies, revoking and resubmitting. Every function edits the
 * instance in place. Its node list is both history and plan: passed nodes stay, and fresh copies
 * of those to be repeated are inserted behind them, so one nodeId can occur more than once.
 * Sending back stores the reviewers that resubmitting later uses and clears.
 */
import { NodeType, Signing } from './flows';
import {
  Action,
  closeNode,
  currentNode,
  decide,
  goOn,
  type Instance,
  type InstanceNode,
  NodeStatus,
  newOperation,
  type Operation,
  type Remark,
  Status,
} from './instances';
import type { Person } from './people';

/** Each moves an instance whose current task is the user's; the routes have made sure of that. */

export function forwardTask(instance: Instance, task: Operation, to: Person, remark: Remark) {
  // The new task opens in the same node, so the approval stays where it is. The node's users are
  // not changed, only its operations.
  currentNode(instance)?.operations.push(newOperation(to, Action.IN_PROGRESS));
  Object.assign(task, remark, { action: Action.TRANSFER, forwardUser: to, time: Date.now() });
  instance.updateTime = Date.now();
}

/** Where one approver is enough, the added ones join the node; else they get one of their own before or after it. */
export function addSigners(
  instance: Instance,
  task: Operation,
  { people, isBefore, remark }: { people: Person[]; isBefore: boolean; remark: Remark },
) {
  const node = currentNode(instance);
  if (!node) return;
  const time = Date.now();
  instance.updateTime = time;
  const content = people.map(({ name }) => name).join('、');
  const action = isBefore ? Action.ADD_SIGN_BEFORE : Action.ADD_SIGN_AFTER;

  // The user's own task stays open beside the new ones, and the added approvers are noted in a
  // separate entry at the top.
  if (node.signing === Signing.ANY) {
    const note = newOperation(task.user, action, { ...remark, time, content });
    node.operations.unshift(note);
    node.operations.push(...people.map(user => newOperation(user, Action.IN_PROGRESS)));
    return;
  }

  // The time in the nodeId sets this node apart from the original. With the same id, passedNodes
  // and wayBetween would treat the two as one and drop the later.
  const added: InstanceNode = {
    nodeId: `${node.nodeId}-${time}`,
    name: `${node.name}（加签）`,
    type: NodeType.AUDIT,
    signing: Signing.ALL,
    users: people,
    chosenBy: 'flow',
    status: NodeStatus.NOT_START,
    operations: people.map(user => newOperation(user, Action.NOT_START)),
  };
  const place = instance.nodes.indexOf(node);
  if (isBefore) {
    added.operations.unshift(newOperation(task.user, action, { ...remark, time, content }));
    // Open tasks go back to waiting so that the node can be opened again after the added one.
    // Decisions already made there are kept.
    for (const operation of node.operations) {
      if (operation.action === Action.IN_PROGRESS) operation.action = Action.NOT_START;
    }
    node.status = NodeStatus.NOT_START;
    instance.nodes.splice(place, 0, added);
    goOn(instance, time);
  } else {
    // Inserted before the decision, because deciding may move the approval on, and the added node
    // has to be next in line by then.
    instance.nodes.splice(place + 1, 0, added);
    decide(instance, task, true, remark, time);
    // Set after the decision, so that the task ends up with this action.
    Object.assign(task, { action, content });
  }
}

/** The nodes that an instance has passed, each once: the applicant's own and those that somebody has approved. */
export function passedNodes({ nodes, from }: Instance) {
  const passed = nodes.filter(({ type, status, operations }, index) => {
    if (type === NodeType.BEGIN) return index === 0;
    return type === NodeType.AUDIT && status === NodeStatus.COMPLETED && approversOf(operations).length > 0;
  });
  // Keeps the first occurrence of a node that was passed repeatedly.
  const unique = passed.filter(({ nodeId }, index) => passed.findIndex(node => node.nodeId === nodeId) === index);
  return unique.map(node => ({
    node,
    approvers: node.type === NodeType.BEGIN ? [from] : approversOf(node.operations),
  }));
}

const approversOf = (operations: Operation[]) =>
  operations.filter(({ action }) => action === Action.AGREE).map(({ user }) => user);

/** Back to an earlier approver, from where it takes the same way again. */
export function jumpBack(instance: Instance, task: Operation, target: InstanceNode, remark: Remark) {
  // Picks up the node being left, since its place marks the end of the way to repeat.
  const node = leave(instance, task, { ...remark, rollbackTaskName: target.name });
  if (!node) return;
  const { nodes } = instance;
  // Both ends are included. Going back from joint to project inserts project, purchasing and joint
  // again, right behind the joint node just closed. The target must be an element of this
  // instance's own list, as its place is found by identity.
  const again = wayBetween(nodes, nodes.indexOf(target), nodes.indexOf(node));
  nodes.splice(nodes.indexOf(node) + 1, 0, ...again.map(passed => newNode(passed)));
  goOn(instance);
}

/** Back to the applicant, who may send it off again; `reviewers` are the approvers that it then passes once more. */
export function sendBack(
  instance: Instance,
  task: Operation,
  reviewers: Instance['reviewers'],
  remark: Remark,
  time = Date.now(),
) {
  // Closes the current node without opening another, so the approval rests until it is resubmitted
  // or revoked.
  leave(instance, task, { ...remark, rollbackTaskName: instance.nodes[0].name }, time);
  instance.status = Status.PROCESSING;
  instance.reviewers = reviewers;
}

/** Anybody may be told of an instance at any time; it goes on as before. */
export function sendCopies(instance: Instance, people: Person[], remark: Remark, time = Date.now()) {
  // People who already have a copy are not listed twice.
  instance.copies.push(...people.filter(({ id }) => !instance.copies.some(copy => copy.id === id)));
  const { nodes } = instance;
  // The place is right before the first unfinished node, or before the end node once everything is
  // finished. With begin and project completed and purchasing open, it is 2. Being completed from
  // the start, the copy node holds nothing up.
  const place = nodes.findIndex(({ type, status }) => type === NodeType.END || status !== NodeStatus.COMPLETED);
  nodes.splice(place, 0, {
    nodeId: `copy-${time}`,
    name: '抄送',
    type: NodeType.CC,
    users: people,
    status: NodeStatus.COMPLETED,
    operations: people.map(user => newOperation(user, Action.CC, { ...remark, time })),
  });
}

export function revoke(instance: Instance, comment?: string, time = Date.now()) {
  const operation = newOperation(instance.from, Action.CANCEL, { time, comment });
  // If no node is open, as after sendBack, only the status and the update time change.
  const node = currentNode(instance);
  if (node) {
    closeNode(node);
    node.operations.push(operation);
  }
  instance.status = Status.CANCEL;
  instance.updateTime = time;
}

export function resubmit(instance: Instance) {
  const { nodes, from, reviewers } = instance;
  const last = nodes.findLastIndex(({ status }) => status === NodeStatus.COMPLETED);
  // The last completed node can be a copy node added after the approval was sent back, so the
  // approval node before it is looked for.
  const left = nodes.slice(0, last + 1).findLast(({ type }) => type === NodeType.AUDIT);
  // Starts at 1 to leave out the applicant's first node. Without reviewers, every approval node on
  // the way is repeated in full. With them, a node keeps just the listed users and drops out if
  // none remain, for example when its id is missing from the map.
  const again = wayBetween(nodes, 1, last).flatMap(node => {
    if (node === left || !reviewers) return [newNode(node)];
    const users = node.users.filter(({ id }) => reviewers.get(node.nodeId)?.includes(id));
    return users.length > 0 ? [newNode({ ...node, users })] : [];
  });
  const sentAgain: InstanceNode = {
    nodeId: `again-${Date.now()}`,
    name: '重新提交',
    type: NodeType.REOPEN,
    users: [],
    status: NodeStatus.COMPLETED,
    operations: [newOperation(from, Action.RESUBMIT, { time: Date.now() })],
  };
  // The marker and the repeated nodes go between the finished part and the nodes not yet reached,
  // which then follow as planned.
  nodes.splice(last + 1, 0, sentAgain, ...again);
  instance.status = Status.ACTIVE;
  // The selection holds for one resubmission.
  instance.reviewers = undefined;
  goOn(instance);
}

function leave(instance: Instance, task: Operation, note: Partial<Operation>, time = Date.now()) {
  const node = currentNode(instance);
  if (!node) return undefined;
  // The task must be marked BACK before the node is closed, because closeNode removes operations
  // that are still in progress and the entry would be lost.
  Object.assign(task, note, { action: Action.BACK, time });
  closeNode(node);
  instance.updateTime = time;
  return node;
}

/** The approvers' nodes from one place to another, each once. */
const wayBetween = (nodes: InstanceNode[], first: number, last: number) =>
  nodes
    .slice(first, last + 1)
    .filter(({ type }) => type === NodeType.AUDIT)
    .filter((node, index, way) => way.findIndex(({ nodeId }) => nodeId === node.nodeId) === index);

/**
 * Operations are rebuilt from the node's users. People who got a task only by forwarding or by
 * joining the node are not among these, so the repeated round goes to the original approvers.
 */
const newNode = (node: InstanceNode): InstanceNode => ({
  ...node,
  status: NodeStatus.NOT_START,
  operations: node.users.map(user => newOperation(user, Action.NOT_START)),
});
