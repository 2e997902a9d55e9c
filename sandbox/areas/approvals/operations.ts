import type { Context } from 'hono';
import { done, refused } from '../../envelopes';
import type { Env, Services } from '../../services';
import { NodeType } from './flows';
import {
  Action,
  carryOn,
  currentNode,
  decide,
  type Instance,
  type Operation,
  type Remark,
  Status,
  waitingIn,
} from './instances';
import { addSigners, forwardTask, jumpBack, passedNodes, resubmit, revoke, sendBack, sendCopies } from './moves';
import { type Person, personWithId } from './people';
import { FLOW, notFound } from './routes';
import type { Approvals } from './store';

type TaskRequest = {
  taskId?: string;
  processInstanceId?: string;
  comment?: string | { text?: string };
  attachments?: string[];
};

type TaskMove<Body> = (move: { instance: Instance; task: Operation; body: Body; remark: Remark }) => string | undefined;

const AGREED = 2;
const REFUSED = 3;
const BEFORE = 1;
const AFTER = 2;

const WRONG_COMMENT = '参数 comment 格式不正确';

/** How long an approver is left in peace after having been urged. */
const REST = 30 * 60_000;

/** What can be done with an approval. */
export function addApprovalOperations({ audit }: Services, approvals: Approvals) {
  /** An operation of whoever holds the task. `move` gives why it refuses. */
  function onTask<Body extends TaskRequest>(path: string, move: TaskMove<Body>) {
    audit.post(`${FLOW}/instance/${path}`, async c => {
      const body = await c.req.json<Body>();
      if (!body.taskId) return c.json(refused('您没有操作权限'));
      const found = approvals.findTask(body.taskId);
      const isOpen = found?.instance.status === Status.ACTIVE && found.task.action === Action.IN_PROGRESS;
      if (!isOpen) return c.json(refused('该审批已被处理，请刷新后查看'));
      if (found.task.user.id !== c.var.account.user.userId) return c.json(refused('您没有操作权限'));
      const remark = readRemark(body, path === 'audit');
      if (!remark) return c.json(refused(WRONG_COMMENT));
      const refusal = move({ ...found, body, remark });
      return c.json(refusal ? refused(refusal) : done(true));
    });
  }

  onTask<TaskRequest & { toStatus?: number }>('audit', ({ instance, task, body: { toStatus }, remark }) => {
    if (toStatus !== AGREED && toStatus !== REFUSED) return '审批结果不正确';
    decide(instance, task, toStatus === AGREED, remark);
    carryOn(instance);
  });

  onTask<TaskRequest & { userId?: string }>('forward', ({ instance, task, body: { userId = '' }, remark }) => {
    const to = personWithId(userId);
    if (!to) return '转交人不存在';
    if (isApprover(instance, to)) return '转交人已是当前节点审批人，请重新选择';
    forwardTask(instance, task, to, remark);
  });

  onTask<TaskRequest & { userId?: string[]; at?: number }>('addSign', ({ instance, task, body, remark }) => {
    const people = findPeople(body.userId);
    if (!people) return '加签审批人不存在';
    if (people.some(person => isApprover(instance, person))) return '加签审批人已在当前节点中，请重新选择';
    if (body.at !== BEFORE && body.at !== AFTER) return '加签类型不正确';
    addSigners(instance, task, { people, isBefore: body.at === BEFORE, remark });
  });

  onTask<TaskRequest & { jumpNodeId?: string }>('rollback', ({ instance, task, body: { jumpNodeId }, remark }) => {
    const target = passedNodes(instance).find(({ node }) => node.nodeId === jumpNodeId)?.node;
    if (!target || target.type === NodeType.BEGIN) return '退回节点不存在';
    jumpBack(instance, task, target, remark);
  });

  onTask<TaskRequest & { rollbackNodeId?: string; nodes?: { nodeId: string; operators: string[] }[] }>(
    'comeback',
    ({ instance, task, body: { rollbackNodeId, nodes = [] }, remark }) => {
      if (!passedNodes(instance).some(({ node }) => node.nodeId === rollbackNodeId)) return '退回节点不存在';
      sendBack(instance, task, new Map(nodes.map(({ nodeId, operators }) => [nodeId, operators])), remark);
    },
  );

  /** An operation of the applicant, or of anybody who may read the instance. */
  const findInstance = async (c: Context<Env>) => {
    const body = await c.req.json<TaskRequest & { remindUserIds?: string[]; cc?: string[] }>();
    return { body, instance: approvals.find(body.processInstanceId), userId: c.var.account.user.userId };
  };

  audit.post(`${FLOW}/instance/revoke`, async c => {
    const { body, instance, userId } = await findInstance(c);
    if (!instance) return c.json(notFound());
    const canRevoke = instance.status === Status.ACTIVE || instance.status === Status.PROCESSING;
    if (instance.from.id !== userId) return c.json(refused('只有发起人可以撤销申请'));
    if (!canRevoke) return c.json(refused('审批已结束，无法撤销'));
    const remark = readRemark(body, true);
    if (!remark) return c.json(refused(WRONG_COMMENT));
    revoke(instance, remark.comment);
    return c.json(done(true));
  });

  audit.post(`${FLOW}/instance/resubmit`, async c => {
    const { instance, userId } = await findInstance(c);
    if (!instance) return c.json(notFound());
    if (instance.from.id !== userId) return c.json(refused('只有发起人可以重新提交'));
    if (instance.status !== Status.PROCESSING) return c.json(refused('当前状态无法重新提交'));
    resubmit(instance);
    return c.json(done(true));
  });

  audit.post(`${FLOW}/instance/carbonCopy`, async c => {
    const { body, instance } = await findInstance(c);
    if (!instance) return c.json(notFound());
    const people = findPeople(body.cc);
    if (!people) return c.json(refused('抄送人不存在'));
    const remark = readRemark(body);
    if (!remark) return c.json(refused(WRONG_COMMENT));
    sendCopies(instance, people, remark);
    return c.json(done(true));
  });

  audit.get(`${FLOW}/instance/remind`, c => {
    const instance = approvals.find(c.req.query('processInstanceId'));
    if (!instance) return c.json(notFound());
    return c.json(
      done(
        waitingFor(instance).map(({ id, name, position, orgName }) => ({
          remindUserId: id,
          remindUserName: name,
          roleName: currentNode(instance)?.name.replace(/审批$/, '') ?? null,
          organizationName: orgName,
          position,
          remainingTime: String(restOf(instance, id)),
        })),
      ),
    );
  });

  audit.post(`${FLOW}/instance/remind`, async c => {
    const { body, instance } = await findInstance(c);
    if (!instance) return c.json(notFound());
    const ids = body.remindUserIds ?? [];
    const waiting = waitingFor(instance).map(({ id }) => id);
    if (ids.length === 0 || ids.some(id => !waiting.includes(id))) return c.json(refused('催办人已处理该审批'));
    if (ids.some(id => restOf(instance, id) > 0)) return c.json(refused('催办过于频繁，请稍后再试'));
    for (const id of ids) instance.urged.set(id, Date.now());
    return c.json(done(true));
  });

  audit.get(`${FLOW}/instance/listApprovedUsers`, c => {
    const instance = approvals.find(c.req.query('processInstanceId'));
    if (!instance) return c.json(notFound());
    return c.json(
      done(
        passedNodes(instance).map(({ node, approvers }) => ({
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

/** Agreeing, refusing and revoking take the comment in a record, all else as a text. Undefined for the wrong one. */
function readRemark({ comment, attachments = [] }: TaskRequest, inRecord = false): Remark | undefined {
  if (comment !== undefined && (typeof comment === 'object') !== inRecord) return undefined;
  const text = typeof comment === 'string' ? comment : comment?.text;
  const files = attachments.map((fileKey, index) => ({
    fileName: `附件${index + 1}${fileKey.match(/\.\w+$/)?.[0] ?? ''}`,
    fileKey,
  }));
  return { comment: text || undefined, attachments: files };
}

/** Undefined when nobody is named, or somebody unknown. */
function findPeople(ids: string[] = []): Person[] | undefined {
  const people = ids.flatMap(id => personWithId(id) ?? []);
  return people.length > 0 && people.length === ids.length ? people : undefined;
}

const waitingFor = (instance: Instance) => waitingIn(currentNode(instance)).map(({ user }) => user);

const isApprover = (instance: Instance, person: Person) =>
  (currentNode(instance)?.operations ?? []).some(
    ({ user, action }) => user.id === person.id && (action === Action.IN_PROGRESS || action === Action.NOT_START),
  );

const restOf = ({ urged }: Instance, id: string) => Math.max(0, (urged.get(id) ?? 0) + REST - Date.now());
