import { formatTime } from '../../dates';
import { type Flow, type FlowNode, type Kind, NodeType, Signing } from './flows';
import { hasAccount, type Person } from './people';

export const Status = { ACTIVE: 1, PASS: 2, REJECT: 3, CANCEL: 4, PROCESSING: 90 } as const;
export const NodeStatus = { NOT_START: 0, IN_PROGRESS: 1, COMPLETED: 2 } as const;

/** What somebody does at a node. */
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

/** One person's part in a node. It is that person's task while its action is IN_PROGRESS. */
export type Operation = Remark & {
  taskId: string;
  user: Person;
  action: (typeof Action)[keyof typeof Action];
  time?: number;
  /** Whom the task went to, which node the instance went back to, or who was added. */
  forwardUser?: Person;
  rollbackTaskName?: string;
  content?: string;
};

export type InstanceNode = FlowNode & {
  status: (typeof NodeStatus)[keyof typeof NodeStatus];
  operations: Operation[];
};

/** What is told of the record that an approval is about. */
export type Bill = {
  supplier?: string;
  project?: string;
  period?: string;
  score?: string;
  /** In yuan. */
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
  /** Missing where the platform doesn't know the record. */
  bill?: Bill;
  from: Person;
  status: (typeof Status)[keyof typeof Status];
  startTime: number;
  updateTime: number;
  nodes: InstanceNode[];
  /** People who got a copy. */
  copies: Person[];
  readers: Set<string>;
  /** When each approver was urged last. */
  urged: Map<string, number>;
  /** Who must approve once more when it is sent off again, by node; all who have approved unless given. */
  reviewers?: Map<string, string[]>;
  /** 1 for those that come from the older approval system. */
  source: number;
  isCompatibleNode?: boolean;
  hasOldPage?: boolean;
};

/** A record that has been sent to its approvers, and what has come of it. */
export type SentRecord = Pick<Instance, 'kind' | 'bizId' | 'bill' | 'status'> &
  Partial<Pick<Instance, 'title' | 'from'>> & { time?: number };

export const titleOf = ({ name }: Kind, { project = '', supplier = '' }: Bill = {}) => project + supplier + name;

let tasks = 0;
export const newOperation = (user: Person, action: Operation['action'], rest: Partial<Operation> = {}): Operation => ({
  taskId: `T${++tasks}`,
  user,
  action,
  ...rest,
});

type Application = Pick<Instance, 'id' | 'title' | 'kind' | 'bizId' | 'bill' | 'from'> & { flow: Flow; time?: number };

/** Starts a flow: the first approvers have their tasks at once. Nobody approves an application of their own. */
export function startInstance({ flow, time = Date.now(), ...application }: Application): Instance {
  const { from } = application;
  const nodes = flow.nodes.map((node): InstanceNode => {
    const users = node.users.filter(({ id }) => id !== from.id);
    const operations = users.map(user => newOperation(user, node.type === NodeType.CC ? Action.CC : Action.NOT_START));
    return { ...node, users, status: NodeStatus.NOT_START, operations };
  });
  Object.assign(nodes[0], { status: NodeStatus.COMPLETED, operations: [newOperation(from, Action.SEND, { time })] });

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
    urged: new Map(),
    source: 2,
  };
  goOn(instance, time);
  return instance;
}

export const currentNode = ({ nodes }: Instance) => nodes.find(({ status }) => status === NodeStatus.IN_PROGRESS);

/** The tasks at a node, each with whom it waits for. */
export const waitingIn = (node?: InstanceNode) =>
  (node?.operations ?? []).filter(({ action }) => action === Action.IN_PROGRESS);

/** The task that a person holds, if it is that person's turn. */
export const taskOf = (instance: Instance, userId: string) =>
  waitingIn(currentNode(instance)).find(({ user }) => user.id === userId);

/** Gives the approvers of a node their tasks; of those who decide in order, the next one only. */
function openNode(node: InstanceNode) {
  node.status = NodeStatus.IN_PROGRESS;
  const waiting = node.operations.filter(({ action }) => action === Action.NOT_START);
  const next = node.signing === Signing.IN_ORDER ? waiting.slice(0, 1) : waiting;
  for (const operation of next) operation.action = Action.IN_PROGRESS;
}

/** Moves an instance on to the next node with somebody to decide, or to its end. */
export function goOn(instance: Instance, time = Date.now()) {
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

export function decide(instance: Instance, task: Operation, agrees: boolean, remark: Remark = {}, time = Date.now()) {
  const node = currentNode(instance);
  if (!node) return;
  Object.assign(task, remark, { action: agrees ? Action.AGREE : Action.REJECT, time });
  instance.updateTime = time;
  if (!agrees) {
    closeNode(node);
    instance.status = Status.REJECT;
    return;
  }
  const isOpen = node.operations.some(({ action }) => action === Action.IN_PROGRESS || action === Action.NOT_START);
  if (isOpen && node.signing !== Signing.ANY) return openNode(node);
  closeNode(node);
  goOn(instance, time);
}

/** Lets everybody agree whom no account stands for, so that an approval can come to its end. */
export function carryOn(instance: Instance) {
  for (let node = currentNode(instance); node; node = currentNode(instance)) {
    const waiting = waitingIn(node);
    const task = waiting.find(({ user }) => !hasAccount(user));
    const needsAccount = node.signing === Signing.ANY && waiting.some(({ user }) => hasAccount(user));
    if (!task || needsAccount) return;
    decide(instance, task, true, { comment: '同意。' });
  }
}

/** Ends a node: who hasn't decided by now has no part in it any more. */
export function closeNode(node: InstanceNode) {
  node.status = NodeStatus.COMPLETED;
  node.operations = node.operations.filter(
    ({ action }) => action !== Action.IN_PROGRESS && action !== Action.NOT_START,
  );
}
