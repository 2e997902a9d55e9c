import { done, refused } from '../../envelopes';
import type { Services } from '../../services';
import type { Assessments } from '../creditscore/assessments';
import { type Flow, type FlowNode, flows, kindWithCode, NodeType, Signing } from './flows';
import { carryOn, startInstance, titleOf } from './instances';
import { type Person, personWithId, roles } from './people';
import { FLOW } from './routes';
import type { Approvals } from './store';

type SubmitRequest = {
  nodeCode?: string;
  organizationCode?: string;
  businessSysNo?: string;
  instance?: {
    flowId?: string;
    title?: string;
    instanceNodes?: { nodeId: string; operators?: { userId?: string; roleId?: string }[] }[];
  };
  cc?: { id: string }[];
};

const LAST = 999;

/** Whoever launches an approval numbers the ways to sign differently. */
const signings = { [Signing.IN_ORDER]: 1, [Signing.ALL]: 2, [Signing.ANY]: 3 };
const choosers = { applicant: 1, 'applicant in role': 1, flow: 2, role: 3 };

/** Flows to launch an approval with, and launching it. */
export function addLaunches({ audit }: Services, approvals: Approvals, assessments: Assessments) {
  audit.post(`${FLOW}/queryAuditFlowList`, async c => {
    const { auditNodeCode } = await c.req.json<{ auditNodeCode?: string }>();
    const known = kindWithCode(auditNodeCode) ? flows : [];
    return c.json(
      done(
        known.map(({ id, flowName, nodes }) => ({
          id,
          flowName,
          enableFlowNodeIds: nodes.map(({ nodeId }) => nodeId),
        })),
      ),
    );
  });

  audit.post(`${FLOW}/getAuditLink`, async c => {
    const { auditFlowId, auditFlowNodeIds } = await c.req.json<{ auditFlowId?: string; auditFlowNodeIds?: string[] }>();
    const flow = flows.find(({ id }) => id === auditFlowId);
    if (!flow || !auditFlowNodeIds?.length) return c.json(refused('审批流程不存在或已停用'));
    return c.json({ code: 200, data: flow.nodes.filter(({ type }) => type !== NodeType.CC).map(describeLink) });
  });

  audit.post(`${FLOW}/instance/submit/once`, async c => {
    const { nodeCode, businessSysNo, instance, cc = [] } = await c.req.json<SubmitRequest>();
    const kind = kindWithCode(nodeCode);
    const flow = flows.find(({ id }) => id === instance?.flowId);
    const from = personWithId(c.var.account.user.userId);
    if (!kind || !businessSysNo) return c.json(refused('缺少业务数据'));
    if (!flow || !from) return c.json(refused('审批流程不存在或已停用'));
    if (approvals.historyOf(kind.code, businessSysNo).some(({ status }) => status === 1))
      return c.json(refused('该业务已在审批中，请勿重复提交'));

    const nodes = flow.nodes.map(node => withApprovers(node, instance));
    const empty = nodes.find(({ type, users }) => type === NodeType.AUDIT && users.length === 0);
    if (empty) return c.json(refused(`请选择“${empty.name}”的审批人`));
    const id = String(80_001 + approvals.count());
    const bill = assessments.billOf(c.var.account, businessSysNo);
    const title = titleOf(kind, bill ?? { supplier: `${from.name}发起的` });
    const started = startInstance({
      id,
      title,
      kind,
      bizId: businessSysNo,
      bill,
      from,
      flow: { ...flow, nodes } satisfies Flow,
    });
    started.copies.push(...cc.flatMap(copy => personWithId(copy.id) ?? []));
    carryOn(started);
    approvals.add(started);
    return c.json({ code: 200, ...done(id) });
  });
}

function describeLink({ nodeId, name, type, signing, users, chosenBy = 'flow', roleId }: FlowNode, index: number) {
  const { roleName } = roles.find(role => role.roleId === roleId) ?? {};
  const named = users.map(({ id, name: userName }) => ({ id, name: userName }));
  const isAudit = type === NodeType.AUDIT;
  return {
    level: type === NodeType.END ? LAST : index,
    nodeId,
    title: name,
    approvalType: signing ? signings[signing] : 0,
    selectType: isAudit ? choosers[chosenBy] : 0,
    selectScope: chosenBy === 'applicant in role' ? 2 : 1,
    operators: isAudit ? [{ roleId: roleId ?? null, roleName: roleName ?? null, users: named }] : null,
  };
}

/** The people that the applicant has chosen for a node, where the choice is the applicant's. */
function withApprovers(node: FlowNode, instance: SubmitRequest['instance']): FlowNode {
  if (!node.chosenBy?.startsWith('applicant')) return node;
  const { operators = [] } = instance?.instanceNodes?.find(({ nodeId }) => nodeId === node.nodeId) ?? {};
  const users = operators.flatMap(
    ({ userId }): Person[] => (userId ? (personWithId(userId) ?? []) : node.users) as Person[],
  );
  return { ...node, users };
}
