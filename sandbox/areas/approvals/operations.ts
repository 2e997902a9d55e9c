/*
 * Changes approvals on behalf of the signed-in user. Operations of an approver share one wrapper,
 * which finds the task, checks that it is open and belongs to the user, parses the remark and only
 * then runs the operation's own checks and change. Revoking, resubmitting, copying and reminding
 * look the approval up by its own id instead. A failed check is answered before anything is
 * changed, and changes are made directly on the instances that the store holds.
 */
import type { Context } from 'hono';
import { failure, success } from '../../envelopes';
import type { Env, Services } from '../../services';
import { NodeType } from './flows';
import {
  Action,
  approveForOthers,
  decideTask,
  getCurrentNode,
  getOpenTasks,
  type Instance,
  type Operation,
  type Remark,
  Status,
} from './instances';
import { findPerson, type Person } from './people';
import { createNotFoundFailure, FLOW } from './routes';
import type { Approvals } from './store';
import {
  addApprovers,
  forwardTask,
  getPassedNodes,
  resubmit,
  returnToApplicant,
  returnToNode,
  revoke,
  sendCopies,
} from './task-actions';

type TaskRequest = {
  taskId?: string;
  processInstanceId?: string;
  comment?: string | { text?: string };
  attachments?: string[];
};

/**
 * A returned string is the error message for the client, and undefined means success. An operation
 * has to finish its checks before it changes the instance, since nothing is rolled back.
 */
type RunTask<Body> = (input: { instance: Instance; task: Operation; body: Body; remark: Remark }) => string | undefined;

/**
 * Values of `toStatus` in an `audit` request.
 */
const AGREED = 2;
const REJECTED = 3;
/**
 * Values of `at` in an `addSign` request.
 */
const BEFORE = 1;
const AFTER = 2;

const WRONG_COMMENT = '参数 comment 格式不正确';

/** Minimum time between two reminders to the same approver, in milliseconds. */
const REMINDER_INTERVAL = 30 * 60_000;

/** Adds the endpoints for all operations on an approval, such as agreeing, rejecting, forwarding and revoking. */
export function addApprovalOperationRoutes({ audit }: Services, approvals: Approvals) {
  /**
   * Adds an endpoint for the approver who has the open task. `runTask` performs the operation, or returns an error
   * message.
   */
  function addTaskRoute<Body extends TaskRequest>(path: string, runTask: RunTask<Body>) {
    audit.post(`${FLOW}/instance/${path}`, async c => {
      const body = await c.req.json<Body>();
      if (!body.taskId) return c.json(failure('您没有操作权限'));
      const found = approvals.findTask(body.taskId);
      // If no task is found, the optional chaining makes this false, so an unknown id gets the
      // same answer as a decided task. TypeScript also narrows `found` through this constant,
      // which is why the lines below can use it directly.
      const isOpen = found?.instance.status === Status.ACTIVE && found.task.action === Action.IN_PROGRESS;
      if (!isOpen) return c.json(failure('该审批已被处理，请刷新后查看'));
      if (found.task.user.id !== c.var.account.user.userId) return c.json(failure('您没有操作权限'));
      const remark = readRemark(body, path === 'audit');
      if (!remark) return c.json(failure(WRONG_COMMENT));
      const error = runTask({ ...found, body, remark });
      return c.json(error ? failure(error) : success(true));
    });
  }

  addTaskRoute<TaskRequest & { toStatus?: number }>('audit', ({ instance, task, body: { toStatus }, remark }) => {
    if (toStatus !== AGREED && toStatus !== REJECTED) return '审批结果不正确';
    decideTask(instance, task, toStatus === AGREED, remark);
    approveForOthers(instance);
  });

  addTaskRoute<TaskRequest & { userId?: string }>('forward', ({ instance, task, body: { userId = '' }, remark }) => {
    const to = findPerson(userId);
    if (!to) return '转交人不存在';
    if (isApprover(instance, to)) return '转交人已是当前节点审批人，请重新选择';
    forwardTask(instance, task, to, remark);
  });

  addTaskRoute<TaskRequest & { userId?: string[]; at?: number }>('addSign', ({ instance, task, body, remark }) => {
    // In this request `userId` is a list. A single unknown id refuses the whole request, so
    // approvers are never added in part.
    const people = findPeople(body.userId);
    if (!people) return '加签审批人不存在';
    if (people.some(person => isApprover(instance, person))) return '加签审批人已在当前节点中，请重新选择';
    // A missing value is refused as well, so `isBefore: false` below can only mean after.
    if (body.at !== BEFORE && body.at !== AFTER) return '加签类型不正确';
    addApprovers(instance, task, { people, isBefore: body.at === BEFORE, remark });
  });

  addTaskRoute<TaskRequest & { jumpNodeId?: string }>(
    'rollback',
    ({ instance, task, body: { jumpNodeId }, remark }) => {
      const target = getPassedNodes(instance).find(({ node }) => node.nodeId === jumpNodeId)?.node;
      // The begin node is refused here because going back to the applicant is an operation of its
      // own, `comeback`.
      if (!target || target.type === NodeType.BEGIN) return '退回节点不存在';
      returnToNode(instance, task, target, remark);
    },
  );

  addTaskRoute<TaskRequest & { rollbackNodeId?: string; nodes?: { nodeId: string; operators: string[] }[] }>(
    'comeback',
    ({ instance, task, body: { rollbackNodeId, nodes = [] }, remark }) => {
      if (!getPassedNodes(instance).some(({ node }) => node.nodeId === rollbackNodeId)) return '退回节点不存在';
      // Maps each node id to the ids of the operators sent for it. If a node id occurs twice, the
      // later entry wins; without `nodes` the map is empty.
      returnToApplicant(instance, task, new Map(nodes.map(({ nodeId, operators }) => [nodeId, operators])), remark);
    },
  );

  /** Finds the approval for an operation that needs no open task. */
  const findInstance = async (c: Context<Env>) => {
    const body = await c.req.json<TaskRequest & { remindUserIds?: string[]; cc?: string[] }>();
    // The user comes from the request's account, not from the body. `instance` can be undefined,
    // so each caller has to check it first.
    return { body, instance: approvals.find(body.processInstanceId), userId: c.var.account.user.userId };
  };

  audit.post(`${FLOW}/instance/revoke`, async c => {
    const { body, instance, userId } = await findInstance(c);
    if (!instance) return c.json(createNotFoundFailure());
    // An approval that was returned to its applicant is in `PROCESSING`, so the applicant can
    // either revoke it or resubmit it.
    const canRevoke = instance.status === Status.ACTIVE || instance.status === Status.PROCESSING;
    if (instance.from.id !== userId) return c.json(failure('只有发起人可以撤销申请'));
    if (!canRevoke) return c.json(failure('审批已结束，无法撤销'));
    const remark = readRemark(body, true);
    if (!remark) return c.json(failure(WRONG_COMMENT));
    revoke(instance, remark.comment);
    return c.json(success(true));
  });

  audit.post(`${FLOW}/instance/resubmit`, async c => {
    const { instance, userId } = await findInstance(c);
    if (!instance) return c.json(createNotFoundFailure());
    if (instance.from.id !== userId) return c.json(failure('只有发起人可以重新提交'));
    if (instance.status !== Status.PROCESSING) return c.json(failure('当前状态无法重新提交'));
    resubmit(instance);
    return c.json(success(true));
  });

  audit.post(`${FLOW}/instance/carbonCopy`, async c => {
    const { body, instance } = await findInstance(c);
    if (!instance) return c.json(createNotFoundFailure());
    const people = findPeople(body.cc);
    if (!people) return c.json(failure('抄送人不存在'));
    const remark = readRemark(body);
    if (!remark) return c.json(failure(WRONG_COMMENT));
    sendCopies(instance, people, remark);
    return c.json(success(true));
  });

  audit.get(`${FLOW}/instance/remind`, c => {
    const instance = approvals.find(c.req.query('processInstanceId'));
    if (!instance) return c.json(createNotFoundFailure());
    // The role is the node's name without its ending, so 项目经理审批 becomes 项目经理. `remainingTime` is
    // in milliseconds and is "0" once the approver can be reminded again.
    return c.json(
      success(
        getOpenApprovers(instance).map(({ id, name, position, orgName }) => ({
          remindUserId: id,
          remindUserName: name,
          roleName: getCurrentNode(instance)?.name.replace(/审批$/, '') ?? null,
          organizationName: orgName,
          position,
          remainingTime: String(getRemainingWait(instance, id)),
        })),
      ),
    );
  });

  audit.post(`${FLOW}/instance/remind`, async c => {
    const { body, instance } = await findInstance(c);
    if (!instance) return c.json(createNotFoundFailure());
    const ids = body.remindUserIds ?? [];
    const waiting = getOpenApprovers(instance).map(({ id }) => id);
    // An empty list is refused too. One approver who has decided in the meantime makes the whole
    // request fail.
    if (ids.length === 0 || ids.some(id => !waiting.includes(id))) return c.json(failure('催办人已处理该审批'));
    if (ids.some(id => getRemainingWait(instance, id) > 0)) return c.json(failure('催办过于频繁，请稍后再试'));
    // Times are stored only after all ids have passed both checks, so a request reminds either
    // everyone in it or no one.
    for (const id of ids) instance.lastReminders.set(id, Date.now());
    return c.json(success(true));
  });

  audit.get(`${FLOW}/instance/listApprovedUsers`, c => {
    const instance = approvals.find(c.req.query('processInstanceId'));
    if (!instance) return c.json(createNotFoundFailure());
    // These are the nodes that `rollback` and `comeback` accept as a target, except that
    // `rollback` refuses the begin node.
    return c.json(
      success(
        getPassedNodes(instance).map(({ node, approvers }) => ({
          nodeId: node.nodeId,
          nodeName: node.name,
          nodeType: Number(node.type),
          enable: node.chosenBy !== 'role',
          operators: approvers.map(({ id, name }) => ({ id, name })),
        })),
      ),
    );
  });
}

/**
 * Parses comment and attachments. Approving, rejecting and revoking send the comment as an object, all other operations
 * as a string. Returns undefined if the format is wrong.
 */
function readRemark({ comment, attachments = [] }: TaskRequest, inRecord = false): Remark | undefined {
  // The comment has to be an object exactly when `inRecord` is true. A missing comment passes in
  // both cases. Null has the type "object" in JavaScript, so it passes only with `inRecord` and
  // then yields no text.
  if (comment !== undefined && (typeof comment === 'object') !== inRecord) return undefined;
  const text = typeof comment === 'string' ? comment : comment?.text;
  // Names are made from the position and the extension of the key: a second attachment with the
  // key "a/b.pdf" is called 附件2.pdf, and without an extension just 附件2.
  const files = attachments.map((fileKey, index) => ({
    fileName: `附件${index + 1}${fileKey.match(/\.\w+$/)?.[0] ?? ''}`,
    fileKey,
  }));
  // An empty text becomes undefined, so it is treated like a missing comment.
  return { comment: text || undefined, attachments: files };
}

/** Returns undefined if the list is empty or contains an unknown id. */
function findPeople(ids: string[] = []): Person[] | undefined {
  // Unknown ids are dropped here, so a result shorter than the input shows that there was one.
  // Duplicate ids are kept and yield the same person twice.
  const people = ids.flatMap(id => findPerson(id) ?? []);
  return people.length > 0 && people.length === ids.length ? people : undefined;
}

const getOpenApprovers = (instance: Instance) => getOpenTasks(getCurrentNode(instance)).map(({ user }) => user);

/**
 * Includes approvers whose task hasn't started yet. Someone who has already decided at this node
 * doesn't count and can be chosen again.
 */
const isApprover = (instance: Instance, person: Person) =>
  (getCurrentNode(instance)?.operations ?? []).some(
    ({ user, action }) => user.id === person.id && (action === Action.IN_PROGRESS || action === Action.NOT_START),
  );

/**
 * Someone who was never reminded counts as reminded at time 0, which gives a wait of 0. Ten
 * minutes after a reminder, 1,200,000 milliseconds (20 minutes) remain.
 */
const getRemainingWait = ({ lastReminders }: Instance, id: string) =>
  Math.max(0, (lastReminders.get(id) ?? 0) + REMINDER_INTERVAL - Date.now());
