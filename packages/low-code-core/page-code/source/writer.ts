import type { AnyNode } from 'acorn';
import { type Code, call, isNode, member, name } from './nodes';
import type { Variables } from './variables';

/** What all that writes guarded source shares. */
export type Writer = {
  variables: Variables;
  write: (node: AnyNode) => Code;
  /** The same for what is given to a target, from which functions and classes get their names. */
  writeNamed: (node: AnyNode, target: AnyNode) => Code;
  /** The same node of guarded parts, some of which are given. */
  copyNode: (node: AnyNode, ...given: [part: AnyNode | null | undefined, code: Code][]) => Code;
  /** A new variable for what the text has no name for. */
  createTemporary: () => Code;
  /** Those of the function that is being written. */
  temporaries: Code[];
};

/** Names the guards in the guarded source. No name of page code is written like it. */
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
