import { LEVEL_LAST, LEVEL_TOP } from '../keys';
import type { ApprovalSubmitRequest } from '../routes';

export type ApprovalFlowItem = { id: string; flowName: string; enableFlowNodeIds?: unknown };

export type NamedUser = { id: string; name: string };

export type ApprovalFlowOperator = { roleId?: string; roleName?: string; users?: NamedUser[] };

/** A node of a flow that an approval can be launched with. */
export type ApprovalFlowLink = {
  level: number;
  nodeId: string;
  title: string;
  /** Numbered unlike the type of an instance's nodes. */
  approvalType?: number;
  /** Who names the approvers: 1 the applicant, 2 the flow, 3 a role. */
  selectType: number;
  /** Where the applicant chooses from: 1 the organisation, 2 the role. */
  selectScope?: number;
  operators?: ApprovalFlowOperator[];
};

export const SelectType = { APPLICANT: 1, FLOW: 2, ROLE: 3 } as const;
export const SelectScope = { ORGANIZATION: 1, ROLE: 2 } as const;

/** How the approvers of a node decide. */
export const approvalTypeTexts: Partial<Record<number, string>> = {
  1: '按顺序依次审批',
  2: '需所有审批人同意',
  3: '一人通过即可',
};

/** The users that the applicant has put into rows of approvers, by node and place of the row; other rows are as given. */
export type ChosenApprovers = Partial<Record<string, Partial<Record<number, NamedUser[]>>>>;

/** The rows of a node's approvers: one without anything given when the list is empty, none when there is no list. */
export const operatorRows = ({ operators }: ApprovalFlowLink): ApprovalFlowOperator[] =>
  operators?.length === 0 ? [{}] : (operators ?? []);

type InstanceNode = NonNullable<ApprovalSubmitRequest['instance']['instanceNodes']>[number];
type Approver = NonNullable<InstanceNode['operators']>[number];

/** What is sent of a flow's nodes: those whose approvers the applicant has a say in. */
export function instanceNodes(links: ApprovalFlowLink[], chosen: ChosenApprovers): InstanceNode[] {
  return links
    .filter(({ level, selectType }) => level !== LEVEL_TOP && level !== LEVEL_LAST && !isFixed(selectType))
    .map(link => {
      const { level, nodeId, operators } = link;
      const changed = chosen[nodeId];
      if (!operators?.length && !changed) return { level, nodeId };
      const sent = operatorRows(link).flatMap((operator, row) => entriesOf(operator, changed?.[row]));
      return { level, nodeId, operators: sent };
    });
}

const isFixed = (selectType: number) => selectType === SelectType.FLOW || selectType === SelectType.ROLE;

function entriesOf({ users = [], roleId }: ApprovalFlowOperator, chosen?: NamedUser[]): Approver[] {
  if (!chosen && users.length === 0) return roleId ? [{ roleId }] : [];
  return (chosen ?? users).map(({ id }) => ({ userId: id }));
}

/** Adds those who aren't in the list yet; nobody leaves it this way. */
export function withMembers(users: NamedUser[], members: NamedUser[]): NamedUser[] {
  const added = members.filter(({ id }) => !users.some(user => user.id === id));
  return [...users, ...added.map(({ id, name }) => ({ id, name }))];
}
