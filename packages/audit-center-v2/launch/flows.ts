import { LEVEL_LAST, LEVEL_TOP } from '../keys';
import type { ApprovalSubmitRequest } from '../routes';

export type ApprovalFlowItem = { id: string; flowName: string; enableFlowNodeIds?: unknown };

export type NamedUser = { id: string; name: string };

export type ApprovalFlowOperator = { roleId?: string; roleName?: string; users?: NamedUser[] };

/** Node of an approval flow, in the form for submitting a new approval. */
export type ApprovalFlowLink = {
  level: number;
  nodeId: string;
  title: string;
  /**
   * Whether the approvers decide one after the other (1), all have to agree (2) or one is enough (3). `ApprovalType`
   * has other codes.
   */
  approvalType?: number;
  /** Who selects the approvers: 1 the applicant, 2 the flow, 3 a role. */
  selectType: number;
  /** Users from whom the applicant can select: 1 the organization, 2 the role. */
  selectScope?: number;
  operators?: ApprovalFlowOperator[];
};

export const SelectType = { APPLICANT: 1, FLOW: 2, ROLE: 3 } as const;
export const SelectScope = { ORGANIZATION: 1, ROLE: 2 } as const;

/** Descriptions of the rules by which the approvers of a node decide, by `approvalType`. */
export const approvalRuleDescriptions: Partial<Record<number, string>> = {
  1: '按顺序依次审批',
  2: '需所有审批人同意',
  3: '一人通过即可',
};

/**
 * Approvers that the applicant has selected, by node ID and index of the form's row. In rows without an entry, the
 * approvers given by the flow apply.
 */
export type SelectedApprovers = Partial<Record<string, Partial<Record<number, NamedUser[]>>>>;

/**
 * Returns the form's rows for the approvers of a node. If `operators` is an empty list, the form has one empty row, and
 * without `operators` it has none.
 */
export const getApproverRows = ({ operators }: ApprovalFlowLink): ApprovalFlowOperator[] =>
  operators?.length === 0 ? [{}] : (operators ?? []);

type InstanceNode = NonNullable<ApprovalSubmitRequest['instance']['instanceNodes']>[number];
type Approver = NonNullable<InstanceNode['operators']>[number];

/** Returns the nodes to send when submitting an approval: only those whose approvers the applicant can select. */
export function instanceNodes(links: ApprovalFlowLink[], selected: SelectedApprovers): InstanceNode[] {
  return links
    .filter(({ level, selectType }) => level !== LEVEL_TOP && level !== LEVEL_LAST && !isFixed(selectType))
    .map(link => {
      const { level, nodeId, operators } = link;
      const changed = selected[nodeId];
      if (!operators?.length && !changed) return { level, nodeId };
      const sent = getApproverRows(link).flatMap((operator, row) => toApprovers(operator, changed?.[row]));
      return { level, nodeId, operators: sent };
    });
}

const isFixed = (selectType: number) => selectType === SelectType.FLOW || selectType === SelectType.ROLE;

function toApprovers({ users = [], roleId }: ApprovalFlowOperator, selected?: NamedUser[]): Approver[] {
  if (!selected && users.length === 0) return roleId ? [{ roleId }] : [];
  return (selected ?? users).map(({ id }) => ({ userId: id }));
}

/** Adds the members who aren't in the list yet. */
export function mergeMembers(users: NamedUser[], members: NamedUser[]): NamedUser[] {
  const added = members.filter(({ id }) => !users.some(user => user.id === id));
  return [...users, ...added.map(({ id, name }) => ({ id, name }))];
}
