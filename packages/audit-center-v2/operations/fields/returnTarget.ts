import type { ApprovalReturnNode } from '../../records';

/** Step of the approval flow to which an approval is sent back for rework. */
export type ReturnTarget = {
  nodeType: number;
  nodeId: string;
  /** Approvers who have to approve again after the applicant has resubmitted the approval, by node. */
  nodes: { nodeId: string; operators: string[] }[];
};

const APPLICANT = 4;

export const isApplicantNode = (node?: { nodeType: number }) => node?.nodeType === APPLICANT;

/** Returns the first available node as the target, without any approvers who have to approve again. */
export function getDefaultApprovalReturnTarget(nodes: ApprovalReturnNode[]): ReturnTarget | undefined {
  const [first] = nodes;
  if (!first) return undefined;
  const approved = nodes.filter(node => !isApplicantNode(node));
  return { ...pickNodeKeys(first), nodes: approved.map(({ nodeId }) => ({ nodeId, operators: [] })) };
}

/**
 * Changes the target node. Keeps the approvers who have to approve again only if the approval is returned to the
 * applicant.
 */
export const changeApprovalReturnTarget = (node: ApprovalReturnNode, target: ReturnTarget): ReturnTarget => ({
  ...pickNodeKeys(node),
  nodes: isApplicantNode(node) ? target.nodes : [],
});

export function setNodeReapprovers(target: ReturnTarget, nodeId: string, operators: string[]): ReturnTarget {
  const entry = { nodeId, operators };
  const isKnown = target.nodes.some(node => node.nodeId === nodeId);
  return {
    ...target,
    nodes: isKnown ? target.nodes.map(node => (node.nodeId === nodeId ? entry : node)) : [...target.nodes, entry],
  };
}

const pickNodeKeys = ({ nodeType, nodeId }: ApprovalReturnNode) => ({ nodeType, nodeId });
