import { buyer, inRole, type Person, secondBuyer } from './people';

/** What is approved. Bills without a form have no page of their own. */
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

/** How the approvers of a node decide: all of them, any of them, or one after another. */
export const Signing = { ALL: '1', ANY: '2', IN_ORDER: '3' } as const;

export type FlowNode = {
  nodeId: string;
  name: string;
  type: (typeof NodeType)[keyof typeof NodeType];
  signing?: (typeof Signing)[keyof typeof Signing];
  users: Person[];
  /** Who names the approvers: the applicant (from the whole organisation or from a role), the flow, or a role. */
  chosenBy?: 'applicant' | 'applicant in role' | 'flow' | 'role';
  roleId?: string;
};

export type Flow = { id: string; flowName: string; nodes: FlowNode[] };

const [projectManager] = inRole('R01');
const commercial = inRole('R02');
const finance = inRole('R04');
const quality = inRole('R05');
const leaders = inRole('R06');

const begin: FlowNode = { nodeId: 'begin', name: '发起申请', type: NodeType.BEGIN, users: [] };
const end: FlowNode = { nodeId: 'end', name: '审批结束', type: NodeType.END, users: [] };
const audit = (
  nodeId: string,
  name: string,
  signing: FlowNode['signing'],
  users: Person[],
  rest: Partial<FlowNode> = {},
): FlowNode => ({ nodeId, name, type: NodeType.AUDIT, signing, users, chosenBy: 'flow', ...rest });

const project = audit('project', '项目经理审批', Signing.ANY, [projectManager]);
const purchasing = audit('purchasing', '物资采购部审批', Signing.ANY, [buyer, secondBuyer]);
const joint = audit('joint', '商务合约部会签', Signing.ALL, commercial.slice(0, 3));
const leader = audit('leader', '分管领导审批', Signing.IN_ORDER, leaders.slice(0, 2));
const copy: FlowNode = { nodeId: 'copy', name: '抄送财务资金部', type: NodeType.CC, users: finance.slice(0, 3) };

/** The usual way through the company, and a short one that leaves the choice of approvers to the applicant. */
export const flows: Flow[] = [
  { id: '8101', flowName: '华中公司标准审批流程', nodes: [begin, project, purchasing, joint, leader, copy, end] },
  {
    id: '8102',
    flowName: '华中公司简易审批流程',
    nodes: [
      begin,
      audit('first', '初审人审批', Signing.ALL, [buyer], { chosenBy: 'applicant' }),
      audit('quality', '质量安全复核', Signing.ALL, quality.slice(0, 1), {
        chosenBy: 'applicant in role',
        roleId: 'R05',
      }),
      audit('money', '财务资金经理审批', Signing.ANY, finance.slice(0, 2), { chosenBy: 'role', roleId: 'R04' }),
      end,
    ],
  },
];

export const kindWithCode = (code?: string) => kinds.find(kind => kind.code === code);
