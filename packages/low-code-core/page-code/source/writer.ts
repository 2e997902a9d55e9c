import type { AnyNode } from 'acorn';
import { callExpression, type GeneratedNode, isAstNode, memberExpression, name } from './nodes';
import type { Variables } from './variables';

/** Functions and state that all generators of sandboxed code share. */
export type CodeTransformer = {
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

export const createGuardCall = (guardName: string, ...args: GeneratedNode[]) =>
  callExpression(memberExpression(name(guardsVariableName), name(guardName)), args);

export const timeCheckAst = createGuardCall('checkTime');

export const refuse = (what: string): never => {
  throw new SyntaxError(`Page code can't use ${what}`);
};

export const isFunctionDeclaration = ({ type }: AnyNode) => type === 'FunctionDeclaration';

export const createChildNodeTransformer =
  (write: CodeTransformer['write']): CodeTransformer['copyNode'] =>
  (node, ...given) => {
    const made = new Map(given);
    const writePart = (part: unknown) => (isAstNode(part) ? (made.get(part) ?? write(part)) : part);
    const parts = Object.entries(node).map(([field, part]) => [
      field,
      Array.isArray(part) ? part.map(writePart) : writePart(part),
    ]);
    return Object.fromEntries(parts);
  };
