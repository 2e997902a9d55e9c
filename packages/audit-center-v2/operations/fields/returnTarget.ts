import type { ApprovalReturnNode } from '../../records';

/** Where an instance goes back to. */
export type ReturnTarget = {
  nodeType: number;
  nodeId: string;
  /** Who must approve again once the applicant has sent the instance off anew. */
  nodes: { nodeId: string; operators: string[] }[];
};

const APPLICANT = 4;

export const isApplicant = (node?: { nodeType: number }) => node?.nodeType === APPLICANT;

/** The first node, with nobody yet to approve again. */
export function firstTarget(nodes: ApprovalReturnNode[]): ReturnTarget | undefined {
  const [first] = nodes;
  if (!first) return undefined;
  const approved = nodes.filter(node => !isApplicant(node));
  return { ...placeOf(first), nodes: approved.map(({ nodeId }) => ({ nodeId, operators: [] })) };
}

/** Who must approve again is asked for the applicant's node only. */
export const targetAt = (node: ApprovalReturnNode, target: ReturnTarget): ReturnTarget => ({
  ...placeOf(node),
  nodes: isApplicant(node) ? target.nodes : [],
});

export function withReviewers(target: ReturnTarget, nodeId: string, operators: string[]): ReturnTarget {
  const entry = { nodeId, operators };
  const isKnown = target.nodes.some(node => node.nodeId === nodeId);
  return {
    ...target,
    nodes: isKnown ? target.nodes.map(node => (node.nodeId === nodeId ? entry : node)) : [...target.nodes, entry],
  };
}

const placeOf = ({ nodeType, nodeId }: ApprovalReturnNode) => ({ nodeType, nodeId });
