import type { AnyNode } from 'acorn';
import { type Code, call, isNode, member, name } from './nodes';
import type { Variables } from './variables';

/** Functions and state that all generators of sandboxed code share. */
export type Writer = {
  variables: Variables;
  write: (node: AnyNode) => Code;
  /**
   * Like `write`, but for an assigned value: an anonymous function or class gets the name of the assignment's target.
   */
  writeNamed: (node: AnyNode, target: AnyNode) => Code;
  /** Copies a node and generates guarded code for its child nodes, except for those passed with their code. */
  copyNode: (node: AnyNode, ...given: [part: AnyNode | null | undefined, code: Code][]) => Code;
  /** Creates a temporary variable in the function whose code is being generated. */
  createTemporary: () => Code;
  /** Temporary variables of the function whose code is being generated. */
  temporaries: Code[];
};

/**
 * Variable in the generated code that contains the sandbox's guards. Page code can't access it, since all variables of
 * page code are renamed.
 */
export const guardsName = 'page$';

export const guard = (guardName: string, ...args: Code[]) => call(member(name(guardsName), name(guardName)), args);

export const keepGoing = guard('checkTime');

export const refuse = (what: string): never => {
  throw new SyntaxError(`Page code can't use ${what}`);
};

export const isDeclared = ({ type }: AnyNode) => type === 'FunctionDeclaration';

export const createRebuild =
  (write: Writer['write']): Writer['copyNode'] =>
  (node, ...given) => {
    const made = new Map(given);
    const writePart = (part: unknown) => (isNode(part) ? (made.get(part) ?? write(part)) : part);
    const parts = Object.entries(node).map(([field, part]) => [
      field,
      Array.isArray(part) ? part.map(writePart) : writePart(part),
    ]);
    return Object.fromEntries(parts);
  };
