import { buyer, getStaffInRole, type Person, secondBuyer } from './people';

/** Kinds of records that need an approval. Those without a `formCode` have no page that shows their bill. */
export const kinds = [
  { code: 'QUESSA_PURCHASER_EVALUATION_AUDIT', name: '分供方考核评价审批', formCode: 'assessment' },
  { code: 'QUESSA_SUPPLIER_APPEAL_AUDIT', name: '分供方申诉审批', formCode: 'appeal' },
  { code: 'PURCHASE_PLAN_AUDIT', name: '采购计划审批', formCode: 'plan' },
  { code: 'BID_AWARD_AUDIT', name: '定标结果审批', formCode: 'award' },
  { code: 'CONTRACT_SIGN_AUDIT', name: '合同签订审批', formCode: 'contract' },
  { code: 'SUPPLIER_ADMISSION_AUDIT', name: '分供方准入审批', formCode: undefined },
];

export type Kind = (typeof kinds)[number];

export const [assessmentKind, appealKind, planKind, awardKind, contractKind, admissionKind] = kinds;

export const NodeType = { AUDIT: '1', CC: '2', CONDITION: '3', BEGIN: '4', END: '5', REOPEN: '6' } as const;

/** Whether all approvers of a node have to agree, any one of them, or all one after another. */
export const ApprovalType = { ALL: '1', ANY: '2', IN_ORDER: '3' } as const;

export type FlowNode = {
  nodeId: string;
  name: string;
  type: (typeof NodeType)[keyof typeof NodeType];
  approvalType?: (typeof ApprovalType)[keyof typeof ApprovalType];
  users: Person[];
  /**
   * Who selects the node's approvers: the applicant (from the whole organisation or from one role), the flow itself, or
   * a role.
   */
  chosenBy?: 'applicant' | 'applicant in role' | 'flow' | 'role';
  roleId?: string;
};

export type Flow = { id: string; flowName: string; nodes: FlowNode[] };

const [projectManager] = getStaffInRole('R01');
const commercial = getStaffInRole('R02');
const finance = getStaffInRole('R04');
const quality = getStaffInRole('R05');
const leaders = getStaffInRole('R06');

const begin: FlowNode = { nodeId: 'begin', name: '发起申请', type: NodeType.BEGIN, users: [] };
const end: FlowNode = { nodeId: 'end', name: '审批结束', type: NodeType.END, users: [] };
const createApprovalNode = (
  nodeId: string,
  name: string,
  approvalType: FlowNode['approvalType'],
  users: Person[],
  rest: Partial<FlowNode> = {},
): FlowNode => ({ nodeId, name, type: NodeType.AUDIT, approvalType, users, chosenBy: 'flow', ...rest });

const project = createApprovalNode('project', '项目经理审批', ApprovalType.ANY, [projectManager]);
const purchasing = createApprovalNode('purchasing', '物资采购部审批', ApprovalType.ANY, [buyer, secondBuyer]);
const joint = createApprovalNode('joint', '商务合约部会签', ApprovalType.ALL, commercial.slice(0, 3));
const leader = createApprovalNode('leader', '分管领导审批', ApprovalType.IN_ORDER, leaders.slice(0, 2));
const copy: FlowNode = { nodeId: 'copy', name: '抄送财务资金部', type: NodeType.CC, users: finance.slice(0, 3) };

/** The company's standard flow, and a short one in which the applicant selects the approvers. */
export const flows: Flow[] = [
  { id: '8101', flowName: '华中公司标准审批流程', nodes: [begin, project, purchasing, joint, leader, copy, end] },
  {
    id: '8102',
    flowName: '华中公司简易审批流程',
    nodes: [
      begin,
      createApprovalNode('first', '初审人审批', ApprovalType.ALL, [buyer], { chosenBy: 'applicant' }),
      createApprovalNode('quality', '质量安全复核', ApprovalType.ALL, quality.slice(0, 1), {
        chosenBy: 'applicant in role',
        roleId: 'R05',
      }),
      createApprovalNode('money', '财务资金经理审批', ApprovalType.ANY, finance.slice(0, 2), {
        chosenBy: 'role',
        roleId: 'R04',
      }),
      end,
    ],
  },
];

export const findKind = (code?: string) => kinds.find(kind => kind.code === code);
