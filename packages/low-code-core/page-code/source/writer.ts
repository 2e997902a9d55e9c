import type { AnyNode } from 'acorn';
import { call, type GeneratedNode, isAstNode, member, name } from './nodes';
import type { Variables } from './variables';

/** Functions and state that all generators of sandboxed code share. */
export type CodeWriter = {
  variables: Variables;
  write: (node: AnyNode) => GeneratedNode;
  /**
   * Like `write`, but for an assigned value: an anonymous function or class gets the name of the assignment's target.
   */
  writeNamed: (node: AnyNode, target: AnyNode) => GeneratedNode;
  /** Copies a node and generates guarded code for its child nodes, except for those passed with their code. */
  copyNode: (node: AnyNode, ...given: [part: AnyNode | null | undefined, code: GeneratedNode][]) => GeneratedNode;
  /** Creates a temporary variable in the function whose code is being generated. */
  createTemporary: () => GeneratedNode;
  /** Temporary variables of the function whose code is being generated. */
  temporaries: GeneratedNode[];
};

/**
 * Variable in the generated code that contains the sandbox's guards. Page code can't access it, since all variables of
 * page code are renamed.
 */
export const guardsVariableName = 'page$';

export const guard = (guardName: string, ...args: GeneratedNode[]) =>
  call(member(name(guardsVariableName), name(guardName)), args);

export const timeCheckNode = guard('checkTime');

export const refuse = (what: string): never => {
  throw new SyntaxError(`Page code can't use ${what}`);
};

export const isFunctionDeclaration = ({ type }: AnyNode) => type === 'FunctionDeclaration';

export const createNodeCopier =
  (write: CodeWriter['write']): CodeWriter['copyNode'] =>
  (node, ...given) => {
    const made = new Map(given);
    const writePart = (part: unknown) => (isAstNode(part) ? (made.get(part) ?? write(part)) : part);
    const parts = Object.entries(node).map(([field, part]) => [
      field,
      Array.isArray(part) ? part.map(writePart) : writePart(part),
    ]);
    return Object.fromEntries(parts);
  };
