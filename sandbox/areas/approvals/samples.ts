/*
 * Builds the initial approvals by starting each one and playing it through the operations that the
 * endpoints use, until it has the status its record asks for. Admissions come first, then the
 * given records, except the newest active assessment, which `createLongApproval` handles and which
 * is placed in front. A sample's position decides its id and, unless the record sets them, its
 * applicant and start time. Adding or moving a sample therefore changes those after it.
 */
import { createRandom } from '../../random';
import { applicantCompanies } from '../../samples/companies';
import { ApprovalType, admissionKind, assessmentKind, contractKind, type Flow, flows, NodeType } from './flows';
import {
  type ApprovalSample,
  decideTask,
  getApprovalTitle,
  getCurrentNode,
  getOpenTasks,
  type Instance,
  Status,
  startInstance,
} from './instances';
import { createLongApproval, files } from './longSample';
import { buyer, getStaffInRole, people, supplier } from './people';
import { returnToApplicant, revoke, sendCopies } from './task-actions';

const HOUR = 3_600_000;
const remarks = ['同意。', '资料齐全，同意。', '已核对，情况属实，同意。'];
const applicants = [buyer, ...people.slice(3, 8)];

/** Approvals of companies that apply to become suppliers. */
const admissions = applicantCompanies.map(
  (name, index): ApprovalSample => ({
    kind: admissionKind,
    bizId: String(940_001 + index),
    bill: { supplier: name },
    from: applicants[index + 1],
    status: Status.ACTIVE,
  }),
);

/** Fields of the samples that come from the older approval system. It has pages of its own for some of them. */
const older = [{ isCompatibleNode: true }, { hasOldPage: true }, {}];

/** A flow in which suppliers confirm the assessments about themselves. */
const [manager] = getStaffInRole('R01');
/**
 * The supplier's node follows the project manager's, so a sample that stops there already has one
 * decision and waits for the sandbox supplier.
 */
const confirmation: Flow = {
  id: '8201',
  flowName: '供方确认流程',
  nodes: [
    { nodeId: 'begin', name: '发起申请', type: NodeType.BEGIN, users: [] },
    { nodeId: 'project', name: '项目经理审批', type: NodeType.AUDIT, approvalType: ApprovalType.ANY, users: [manager] },
    {
      nodeId: 'supplier',
      name: '供方负责人确认',
      type: NodeType.AUDIT,
      approvalType: ApprovalType.ANY,
      users: [supplier],
    },
    {
      nodeId: 'leader',
      name: '分管领导审批',
      type: NodeType.AUDIT,
      approvalType: ApprovalType.ANY,
      users: getStaffInRole('R06'),
    },
    { nodeId: 'copy', name: '抄送物资采购部', type: NodeType.CC, users: [buyer] },
    { nodeId: 'end', name: '审批结束', type: NodeType.END, users: [] },
  ],
};

/**
 * Ids of the nodes at which sample approvals stop, because an approver there has a sandbox account. `followingNodeIds`
 * contains the nodes after them.
 */
const stopNodeIds = ['purchasing', 'first', 'supplier'];
/**
 * A sample that stops at one of these has passed the node before it, so an approver there can find
 * it among the handled approvals.
 */
const followingNodeIds = ['joint', 'quality', 'leader'];

/** Creates approvals whose outcome matches the status of the sample records. */
export function createApprovalSamples(records: ApprovalSample[]): Instance[] {
  const { pick } = createRandom('approvals');
  // A missing time counts as 0, and of two equal times the earlier record stays. The records have
  // to contain an active assessment, because `reduce` without a start value throws on an empty
  // list.
  const newest = records
    .filter(({ kind, status }) => kind === assessmentKind && status === Status.ACTIVE)
    .reduce((last, each) => ((each.time ?? 0) > (last.time ?? 0) ? each : last));

  const create = ({ status, ...record }: ApprovalSample, index: number) => {
    const { kind, bill, from = applicants[index % applicants.length] } = record;
    // Start times lie five hours apart: index 0 started 2 hours ago, index 3 started 17 hours ago.
    const { time = Date.now() - (index * 5 + 2) * HOUR, title = getApprovalTitle(kind, bill) } = record;
    // Every fourth sample, from index 3 on, uses the second flow unless the buyer is the
    // applicant.
    const usual = flows[from !== buyer && index % 4 === 3 ? 1 : 0];
    const flow = kind === assessmentKind && bill?.supplier === supplier.orgName ? confirmation : usual;
    const instance = startInstance({ ...record, id: String(71_001 + index), title, from, flow, time });
    // Each step comes a twelfth of the sample's age after the last update, but at most five hours:
    // about 85 minutes for a sample started 17 hours ago, five hours for one started 100 hours
    // ago. It is a function because `updateTime` has to be read anew for each step.
    const later = () => instance.updateTime + Math.min((Date.now() - time) / 12, 5 * HOUR);

    const stops = status === Status.ACTIVE && index % 6 === 3 ? followingNodeIds : stopNodeIds;
    // Approves one task per round and then asks for the current node again, since a node can have
    // several tasks. Samples with the status `PASS` run until no node is left, the others until a
    // node in `stops`.
    for (let node = getCurrentNode(instance); node; node = getCurrentNode(instance)) {
      if (status !== Status.PASS && stops.includes(node.nodeId)) break;
      const attachments = index % 5 === 1 ? [files.prices] : [];
      decideTask(instance, getOpenTasks(node)[0], true, { comment: pick(remarks), attachments }, later());
    }

    // The task at which the loop stopped. Rejecting and returning act on it; an active sample
    // simply stays there.
    const task = getOpenTasks(getCurrentNode(instance))[0];
    if (status === Status.REJECT)
      decideTask(instance, task, false, { comment: '依据不足，请补充资料后重新提交。' }, later());
    if (status === Status.PROCESSING)
      returnToApplicant(instance, task, undefined, { comment: '请补充报价依据。' }, later());
    if (status === Status.CANCEL) revoke(instance, '信息填写有误，撤销后重新提交。', later());
    // Gives the supplier entries in the tab for copied approvals.
    if (status === Status.PASS && kind === contractKind && bill?.supplier === supplier.orgName) {
      sendCopies(instance, [supplier], { comment: '请知悉。' }, later());
    }
    if (index % 3 === 0) instance.readers.add(buyer.id);
    return instance;
  };

  const others = [...admissions, ...records.filter(record => record !== newest)].map(create);
  for (const [index, more] of older.entries()) Object.assign(others[index], { source: 1, ...more });
  return [...createLongApproval(newest), ...others];
}
