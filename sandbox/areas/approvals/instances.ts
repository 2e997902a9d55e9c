import { formatTime } from '../../dates';
import { ApprovalType, type Flow, type FlowNode, type Kind, NodeType } from './flows';
import { hasAccount, type Person } from './people';

export const Status = { ACTIVE: 1, PASS: 2, REJECT: 3, CANCEL: 4, PROCESSING: 90 } as const;
export const NodeStatus = { NOT_START: 0, IN_PROGRESS: 1, COMPLETED: 2 } as const;

/** Codes for what a user did at a node of an approval. */
export const Action = {
  NOT_START: 0,
  SEND: 1,
  AGREE: 2,
  REJECT: 3,
  BACK: 4,
  ADD_SIGN_BEFORE: 5,
  TRANSFER: 6,
  CANCEL: 7,
  IN_PROGRESS: 11,
  CC: 12,
  RETURN: 14,
  RESUBMIT: 15,
  PROCESSING: 16,
  ADD_SIGN_AFTER: 17,
} as const;

export type Attachment = { fileName: string; fileKey: string };
export type Remark = { comment?: string; attachments?: Attachment[] };

/** One user's action at a node. It is an open task while `action` is IN_PROGRESS. */
export type Operation = Remark & {
  taskId: string;
  user: Person;
  action: (typeof Action)[keyof typeof Action];
  time?: number;
  /** User to whom the task was forwarded. */
  forwardUser?: Person;
  rollbackTaskName?: string;
  content?: string;
};

export type InstanceNode = FlowNode & {
  status: (typeof NodeStatus)[keyof typeof NodeStatus];
  operations: Operation[];
};

/** Data of the record to be approved, such as a contract or an assessment. */
export type Bill = {
  supplier?: string;
  project?: string;
  period?: string;
  score?: string;
  /** Amount in yuan. */
  amount?: number;
  description?: string;
};

export type Instance = {
  id: string;
  instanceNo: string;
  title: string;
  kind: Kind;
  flowName: string;
  bizId: string;
  /** Undefined if the sandbox has no data about the record. */
  bill?: Bill;
  from: Person;
  status: (typeof Status)[keyof typeof Status];
  startTime: number;
  updateTime: number;
  nodes: InstanceNode[];
  /** Users who received a copy. */
  copies: Person[];
  readers: Set<string>;
  /** When each approver was last sent a reminder, by user id. */
  lastReminders: Map<string, number>;
  /**
   * Approvers who have to approve again after a resubmission, by node id. Undefined if all previous approvers have to.
   */
  reviewers?: Map<string, string[]>;
  /** 1 if the approval comes from the older approval system. */
  source: number;
  isCompatibleNode?: boolean;
  hasOldPage?: boolean;
};

/** A record that was submitted for approval, with the resulting status of the approval. */
export type ApprovalSample = Pick<Instance, 'kind' | 'bizId' | 'bill' | 'status'> &
  Partial<Pick<Instance, 'title' | 'from'>> & { time?: number };

export const getApprovalTitle = ({ name }: Kind, { project = '', supplier = '' }: Bill = {}) =>
  project + supplier + name;

let tasks = 0;
export const createOperation = (
  user: Person,
  action: Operation['action'],
  rest: Partial<Operation> = {},
): Operation => ({
  taskId: `T${++tasks}`,
  user,
  action,
  ...rest,
});

type Application = Pick<Instance, 'id' | 'title' | 'kind' | 'bizId' | 'bill' | 'from'> & { flow: Flow; time?: number };

/**
 * Starts an approval and opens the tasks of its first approvers. Applicants are removed from the approvers of their own
 * application.
 */
export function startInstance({ flow, time = Date.now(), ...application }: Application): Instance {
  const { from } = application;
  const nodes = flow.nodes.map((node): InstanceNode => {
    const users = node.users.filter(({ id }) => id !== from.id);
    const operations = users.map(user =>
      createOperation(user, node.type === NodeType.CC ? Action.CC : Action.NOT_START),
    );
    return { ...node, users, status: NodeStatus.NOT_START, operations };
  });
  Object.assign(nodes[0], { status: NodeStatus.COMPLETED, operations: [createOperation(from, Action.SEND, { time })] });

  const instance: Instance = {
    ...application,
    instanceNo: `SP${formatTime(time).slice(0, 10).replaceAll('-', '')}${application.id.slice(-4)}`,
    flowName: flow.flowName,
    status: Status.ACTIVE,
    startTime: time,
    updateTime: time,
    nodes,
    copies: [],
    readers: new Set(),
    lastReminders: new Map(),
    source: 2,
  };
  openNextNode(instance, time);
  return instance;
}

export const getCurrentNode = ({ nodes }: Instance) => nodes.find(({ status }) => status === NodeStatus.IN_PROGRESS);

/** Returns the open tasks at a node. */
export const getOpenTasks = (node?: InstanceNode) =>
  (node?.operations ?? []).filter(({ action }) => action === Action.IN_PROGRESS);

/** Returns the user's open task at the current node, if there is one. */
export const findOpenTask = (instance: Instance, userId: string) =>
  getOpenTasks(getCurrentNode(instance)).find(({ user }) => user.id === userId);

/** Opens the tasks of a node's approvers. If they decide in order, only the next one gets a task. */
function openNode(node: InstanceNode) {
  node.status = NodeStatus.IN_PROGRESS;
  const waiting = node.operations.filter(({ action }) => action === Action.NOT_START);
  const next = node.approvalType === ApprovalType.IN_ORDER ? waiting.slice(0, 1) : waiting;
  for (const operation of next) operation.action = Action.IN_PROGRESS;
}

/** Opens the next node that has approvers, or completes the approval. */
export function openNextNode(instance: Instance, time = Date.now()) {
  instance.updateTime = time;
  for (const node of instance.nodes) {
    if (node.status !== NodeStatus.NOT_START) continue;
    if (node.type === NodeType.AUDIT && node.operations.length > 0) return openNode(node);
    node.status = NodeStatus.COMPLETED;
    if (node.type === NodeType.CC) {
      instance.copies.push(...node.users);
      for (const operation of node.operations) operation.time = time;
    }
  }
  instance.status = Status.PASS;
}

export function decideTask(
  instance: Instance,
  task: Operation,
  agrees: boolean,
  remark: Remark = {},
  time = Date.now(),
) {
  const node = getCurrentNode(instance);
  if (!node) return;
  Object.assign(task, remark, { action: agrees ? Action.AGREE : Action.REJECT, time });
  instance.updateTime = time;
  if (!agrees) {
    closeNode(node);
    instance.status = Status.REJECT;
    return;
  }
  const isOpen = node.operations.some(({ action }) => action === Action.IN_PROGRESS || action === Action.NOT_START);
  if (isOpen && node.approvalType !== ApprovalType.ANY) return openNode(node);
  closeNode(node);
  openNextNode(instance, time);
}

/** Approves on behalf of all approvers who have no sandbox account, so that the approval can be completed. */
export function approveForOthers(instance: Instance) {
  for (let node = getCurrentNode(instance); node; node = getCurrentNode(instance)) {
    const waiting = getOpenTasks(node);
    const task = waiting.find(({ user }) => !hasAccount(user));
    const needsAccount = node.approvalType === ApprovalType.ANY && waiting.some(({ user }) => hasAccount(user));
    if (!task || needsAccount) return;
    decideTask(instance, task, true, { comment: '同意。' });
  }
}

/** Completes a node and removes the tasks that are still open. */
export function closeNode(node: InstanceNode) {
  node.status = NodeStatus.COMPLETED;
  node.operations = node.operations.filter(
    ({ action }) => action !== Action.IN_PROGRESS && action !== Action.NOT_START,
  );
}
