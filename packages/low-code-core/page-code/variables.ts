/*
 * Collects variable names from a whole program in one walk over its syntax tree. The walk adds to
 * three shared sets and never removes a name, so a single unguarded use marks the name for good.
 * Scopes aren't told apart: variables called `a` in two functions are one entry.
 */
import type { AnyNode, Pattern, Program } from 'acorn';

export const isNode = (part: unknown): part is AnyNode => typeof part === 'object' && part !== null && 'type' in part;

/** The nodes that a node is made of. */
export const partsOf = (node: AnyNode): AnyNode[] => Object.values(node).flat().filter(isNode);

/**
 * Yields names in source order, with duplicates. Members such as `a.b` and the `null` of a hole or
 * a missing name yield none.
 */
export function namesIn(target: Pattern | null): string[] {
  switch (target?.type) {
    case 'Identifier':
      return [target.name];
    case 'ObjectPattern':
      return target.properties.flatMap(part => namesIn(part.type === 'RestElement' ? part.argument : part.value));
    case 'ArrayPattern':
      return target.elements.flatMap(namesIn);
    case 'AssignmentPattern':
      return namesIn(target.left);
    case 'RestElement':
      return namesIn(target.argument);
    default:
      return [];
  }
}

/**
 * The names that a program declares or assigns. Some get what no expression has guarded, such as parameters; the `refilled`
 * ones get it from a pattern that doesn't declare them anew.
 */
export function findVariables(program: Program, parameters: string[]) {
  const all = new Set(parameters);
  const unguarded = new Set(parameters);
  const refilled = new Set<string>();

  // `isGuarded` counts only for a plain name: `const a = b` leaves `a` out of `unguarded`, but
  // `const { a } = b` adds it.
  function declare(target: Pattern | null | undefined, isGuarded: boolean) {
    for (const name of namesIn(target ?? null)) {
      all.add(name);
      if (!isGuarded || target?.type !== 'Identifier') unguarded.add(name);
    }
  }

  function refill(target: AnyNode) {
    // Plain names and members fail this test, as does the declaration in a loop head. For `for
    // (var [a] of b)`, the visit to the declaration itself adds `a`.
    if (target.type.endsWith('Pattern')) for (const name of namesIn(target as Pattern)) refilled.add(name);
  }

  function visit(node: AnyNode) {
    switch (node.type) {
      case 'VariableDeclaration':
        // A `var` may repeat an existing variable, while `let` and `const` create a new one.
        if (node.kind === 'var') for (const { id } of node.declarations) refill(id);
        break;
      case 'VariableDeclarator':
        declare(node.id, true);
        break;
      case 'FunctionDeclaration':
      case 'FunctionExpression':
      case 'ArrowFunctionExpression':
        declare(node.id, true);
        for (const parameter of node.params) declare(parameter, false);
        break;
      case 'ClassDeclaration':
      case 'ClassExpression':
        declare(node.id, true);
        break;
      case 'CatchClause':
        declare(node.param, false);
        break;
      case 'AssignmentExpression':
        declare(node.left, true);
        refill(node.left);
        break;
      case 'UpdateExpression':
        declare(node.argument as Pattern, true);
        break;
      case 'UnaryExpression':
        if (node.operator === 'delete') declare(node.argument as Pattern, true);
        break;
      case 'ForInStatement':
      case 'ForOfStatement':
        // A loop head declares exactly one target. Its value comes from the iteration, so even a
        // plain name is unguarded, and the later visit to its declarator doesn't undo that.
        declare(node.left.type === 'VariableDeclaration' ? node.left.declarations[0].id : node.left, false);
        refill(node.left);
        break;
    }
    // Runs after each case, so nested functions, default values and inner patterns are searched
    // too.
    partsOf(node).forEach(visit);
  }

  visit(program);
  return { all, unguarded, refilled };
}
