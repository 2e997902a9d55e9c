/*
 * Builds sample approvals by running the ordinary operations with invented times instead of
 * writing out finished records. All three share one record, title and applicant. The long one gets
 * its own flow, made from the standard flow's nodes plus a condition and seven departments, and is
 * then approved step by step until it reaches the purchasing node.
 */
import { ApprovalType, type FlowNode, flows, NodeType } from './flows';
import {
  Action,
  type ApprovalSample,
  createOperation,
  decideTask,
  getCurrentNode,
  getOpenTasks,
  type Instance,
  startInstance,
} from './instances';
import { getStaffInRole, people } from './people';
import { revoke } from './task-actions';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

export const files = {
  letter: {
    fileName: '履约评价现场照片及监理单位意见汇总（含整改回复单）.pdf',
    fileKey: 'documents/tender-document.pdf',
  },
  prices: { fileName: '比价表.xlsx', fileKey: 'documents/prices.xlsx' },
  photo: { fileName: '现场照片.jpg', fileKey: 'photos/site-1.jpg' },
};

const LONG_TITLE = '（T201-0092宗地）地下室、裙房及塔楼机电安装工程分包单位年度综合履约考核评价及信用等级调整';

/**
 * Creates three approvals of the same record: one rejected, one revoked and a current one with many nodes, forwarded
 * tasks, added approvers and attachments.
 */
export function createLongApproval({
  kind,
  bizId,
  bill,
  from = people[4],
  time = Date.now(),
}: ApprovalSample): Instance[] {
  const shared = { title: `${bill?.project}${LONG_TITLE}`, kind, bizId, bill, from };
  // The earlier attempts start 16 and 7 days before the current one, so the history has a clear
  // order.
  const [first, second] = [time - 16 * DAY, time - 7 * DAY];

  const refused = startInstance({ ...shared, id: '69001', flow: flows[0], time: first });
  const [task] = getOpenTasks(getCurrentNode(refused));
  // Rejecting the first open task ends the whole approval, 20 hours after its start.
  decideTask(refused, task, false, { comment: '评价依据不足，请补充考核记录后重新提交。' }, first + 20 * HOUR);

  const cancelled = startInstance({ ...shared, id: '69002', flow: flows[0], time: second });
  revoke(cancelled, '考核得分需重新核算。', second + 3 * HOUR);

  const departments = [
    '技术管理部',
    '质量管理部',
    '安全监督部',
    '合同法务部',
    '财务资金部',
    '人力资源部',
    '审计监察部',
  ];
  // Odd indexes need all approvers and even ones any. Each department takes two neighbours from
  // the list and skips the third: index 0 takes positions 8 and 9, index 1 takes 11 and 12.
  const extra = departments.map(
    (name, index): FlowNode => ({
      nodeId: `department-${index}`,
      name: `${name}审批`,
      type: NodeType.AUDIT,
      approvalType: index % 2 ? ApprovalType.ALL : ApprovalType.ANY,
      users: people.slice(8 + index * 3, 10 + index * 3),
      chosenBy: 'flow',
    }),
  );
  // Depends on the order of nodes in the first flow: the start, the project node and the
  // purchasing node must come first.
  const [begin, project, purchasing, ...rest] = flows[0].nodes;
  const condition: FlowNode = { nodeId: 'condition', name: '评价金额≥500万元', type: NodeType.CONDITION, users: [] };
  const long = startInstance({
    ...shared,
    id: '70001',
    flow: {
      id: '8103',
      flowName: '集团重大分包考核审批流程',
      nodes: [begin, project, condition, ...extra, purchasing, ...rest],
    },
    time,
  });

  const [leader, deputy] = getStaffInRole('R06');
  // Half an hour after the last update. Deciding a task moves updateTime, so each decision lands
  // 30 minutes after the one before, while extra entries of the same pass share its time.
  const later = () => long.updateTime + HOUR / 2;
  // The node is looked up again after each decision, because a node that needs all its approvers
  // stays current for several passes. Stopping at purchasing leaves its tasks open.
  for (let node = getCurrentNode(long); node && node.nodeId !== 'purchasing'; node = getCurrentNode(long)) {
    const [task] = getOpenTasks(node);
    // The two entries added here raise the length, so the condition fails on the next pass and the
    // added approver appears once.
    if (node.nodeId === 'department-1' && node.operations.length === 2) {
      node.operations.unshift(
        createOperation(task.user, Action.ADD_SIGN_BEFORE, {
          time: later(),
          content: `${leader.name}、${deputy.name}`,
        }),
        createOperation(leader, Action.AGREE, { time: later(), comment: '同意加签意见。' }),
      );
    }
    // Applies on each pass at this node, so every decision there gets its own transfer entry.
    if (node.nodeId === 'department-3') {
      node.operations.unshift(
        createOperation(deputy, Action.TRANSFER, {
          time: later(),
          forwardUser: task.user,
          comment: '出差，请代为审批。',
        }),
      );
    }
    decideTask(
      long,
      task,
      true,
      {
        comment: '经核对现场签证与评价得分一致，同意按此结果执行。',
        attachments: [files.letter, files.prices, files.photo],
      },
      later(),
    );
  }
  return [long, cancelled, refused];
}
