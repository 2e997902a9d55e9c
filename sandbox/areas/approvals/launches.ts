/*
 * Serves the steps by which a client launches an approval: listing the flows for a kind of record,
 * describing the nodes of one flow, and submitting. The client returns its chosen approvers by
 * node id; they are merged into copies of the flow's nodes before the instance is started.
 * Approvers without a sandbox account are then agreed for, and the result goes into the shared
 * approvals store.
 */
import { failure, success } from '../../envelopes';
import type { Services } from '../../services';
import type { Assessments } from '../creditscore/assessments';
import { ApprovalType, type Flow, type FlowNode, findKind, flows, NodeType } from './flows';
import { approveForOthers, getApprovalTitle, startInstance } from './instances';
import { findPerson, type Person, roles } from './people';
import { FLOW } from './routes';
import type { Approvals } from './store';

/**
 * Everything is optional because the body comes straight from the client; the handler checks what
 * it needs before starting anything.
 */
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

/**
 * Level of an end node, used in place of its index, which stays far below this in the flows
 * defined here.
 */
const LAST = 999;

/** Codes of the approval types. The endpoints for launching an approval number them differently from the others. */
const approvalTypeCodes = { [ApprovalType.IN_ORDER]: 1, [ApprovalType.ALL]: 2, [ApprovalType.ANY]: 3 };
/**
 * Both ways of choosing by the applicant share code 1; selectScope in describeLink tells them
 * apart.
 */
const selectTypeCodes = { applicant: 1, 'applicant in role': 1, flow: 2, role: 3 };

/** Adds the endpoints for choosing an approval flow and launching an approval. */
export function addLaunchRoutes({ audit }: Services, approvals: Approvals, assessments: Assessments) {
  audit.post(`${FLOW}/queryAuditFlowList`, async c => {
    const { auditNodeCode } = await c.req.json<{ auditNodeCode?: string }>();
    // An unknown kind gives an empty list, not a failure.
    const known = findKind(auditNodeCode) ? flows : [];
    return c.json(
      success(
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
    if (!flow || !auditFlowNodeIds?.length) return c.json(failure('审批流程不存在或已停用'));
    // Copy nodes are dropped before the mapping, so levels count only the nodes that remain. In
    // flow 8101 the leader node gets level 4 and the end node 999.
    return c.json({ code: 200, data: flow.nodes.filter(({ type }) => type !== NodeType.CC).map(describeLink) });
  });

  audit.post(`${FLOW}/instance/submit/once`, async c => {
    const { nodeCode, businessSysNo, instance, cc = [] } = await c.req.json<SubmitRequest>();
    const kind = findKind(nodeCode);
    const flow = flows.find(({ id }) => id === instance?.flowId);
    const from = findPerson(c.var.account.user.userId);
    if (!kind || !businessSysNo) return c.json(failure('缺少业务数据'));
    if (!flow || !from) return c.json(failure('审批流程不存在或已停用'));
    // Status 1 is ACTIVE. A rejected or revoked approval does not block a new one for the same
    // record.
    if (approvals.getHistory(kind.code, businessSysNo).some(({ status }) => status === 1))
      return c.json(failure('该业务已在审批中，请勿重复提交'));

    const nodes = flow.nodes.map(node => addChosenApprovers(node, instance));
    // An approval node without approvers must be refused here, because openNextNode would complete
    // it without anybody's decision.
    const empty = nodes.find(({ type, users }) => type === NodeType.AUDIT && users.length === 0);
    if (empty) return c.json(failure(`请选择“${empty.name}”的审批人`));
    // With 12 stored approvals the id is 80013, and its last four digits also end the instance
    // number. Ids stay unique only while the count never falls.
    const id = String(80_001 + approvals.count());
    const bill = assessments.findBill(c.var.account, businessSysNo);
    // Without a bill, the applicant's name takes the supplier's place in the title.
    const title = getApprovalTitle(kind, bill ?? { supplier: `${from.name}发起的` });
    const started = startInstance({
      id,
      title,
      kind,
      bizId: businessSysNo,
      bill,
      from,
      flow: { ...flow, nodes } satisfies Flow,
    });
    // Unknown ids are skipped. The people are appended because startInstance creates the list and
    // may already have filled it.
    started.copies.push(...cc.flatMap(copy => findPerson(copy.id) ?? []));
    // Runs before storing, so the stored approval is either finished or waiting at a node that
    // needs an account holder.
    approveForOthers(started);
    approvals.add(started);
    return c.json({ code: 200, ...success(id) });
  });
}

function describeLink({ nodeId, name, type, approvalType, users, chosenBy = 'flow', roleId }: FlowNode, index: number) {
  const { roleName } = roles.find(role => role.roleId === roleId) ?? {};
  const named = users.map(({ id, name: userName }) => ({ id, name: userName }));
  const isAudit = type === NodeType.AUDIT;
  return {
    level: type === NodeType.END ? LAST : index,
    nodeId,
    title: name,
    approvalType: approvalType ? approvalTypeCodes[approvalType] : 0,
    selectType: isAudit ? selectTypeCodes[chosenBy] : 0,
    selectScope: chosenBy === 'applicant in role' ? 2 : 1,
    operators: isAudit ? [{ roleId: roleId ?? null, roleName: roleName ?? null, users: named }] : null,
  };
}

/** Adds the approvers selected by the applicant to a node, if the node lets the applicant select them. */
function addChosenApprovers(node: FlowNode, instance: SubmitRequest['instance']): FlowNode {
  if (!node.chosenBy?.startsWith('applicant')) return node;
  // A node that the request leaves out ends up with no approvers, which the submit handler then
  // reports by name.
  const { operators = [] } = instance?.instanceNodes?.find(({ nodeId }) => nodeId === node.nodeId) ?? {};
  // An entry without a userId, such as one naming just a role, stands for all default users of the
  // node. An unknown userId adds nobody.
  const users = operators.flatMap(
    ({ userId }): Person[] => (userId ? (findPerson(userId) ?? []) : node.users) as Person[],
  );
  // Returns a copy, since the flow nodes are shared by all launches and must not keep one
  // applicant's choice.
  return { ...node, users };
}
