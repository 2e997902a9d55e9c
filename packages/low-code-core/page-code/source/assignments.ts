/*
 * Turns declarations, assignments, destructuring patterns and `delete` into syntax tree nodes of
 * the sandboxed code. A pattern is taken apart recursively: each part passes the code of its value
 * through writeAssignment again, until writeTarget handles a plain variable or member. Values that
 * are needed more than once are held in temporaries, so that their code runs only once.
 */
import type { AnyNode, ArrayPattern, Expression, ObjectPattern, VariableDeclaration } from 'acorn';
import { type AccessTransformer, createVariableReferenceAst } from './access';
import {
  assignmentExpression,
  binaryExpression,
  conditionalExpression,
  type GeneratedNode,
  literal,
  memberExpression,
  name,
  sequenceExpression,
  undefinedLiteral,
} from './nodes';
import { type CodeTransformer, createGuardCall, refuse } from './writer';

export type AssignmentTransformer = ReturnType<typeof createAssignmentTransformer>;

/** Creates the functions that generate sandboxed code for declarations, assignments and `delete` expressions. */
export function createAssignmentTransformer(
  { variables, write, writeNamed, createTemporary }: CodeTransformer,
  access: AccessTransformer,
) {
  const { writeKey, writeMember, writeChain } = access;

  function writeTarget(target: AnyNode): GeneratedNode {
    if (target.type === 'MemberExpression') return writeMember(target);
    const variable = variables.resolve(target);
    if (!variable) return write(target);
    // Assigning to a `const` must throw a `TypeError`. The generated code assigns to a member of undefined instead,
    // which throws one.
    return variables.isConstantAssignment(target)
      ? memberExpression(undefinedLiteral, name('constant'))
      : createVariableReferenceAst(variable);
  }

  /**
   * Generates an assignment. The engine's own destructuring would bypass the guards, so each part of a pattern is read
   * separately: `{ a, b: [c] } = d` becomes `a = d.a, [c] = d.b`, and so on.
   */
  function writeAssignment(target: AnyNode, source: GeneratedNode): GeneratedNode {
    switch (target.type) {
      case 'AssignmentPattern': {
        const given = createTemporary();
        // Only undefined selects the default, which isn't evaluated otherwise: with `{ a = f() } =
        // { a: null }`, `a` becomes null and `f` isn't called.
        const isMissing = binaryExpression(assignmentExpression(given, source), '===', undefinedLiteral);
        return writeAssignment(
          target.left,
          conditionalExpression(isMissing, writeNamed(target.right, target.left), given),
        );
      }
      case 'ObjectPattern':
      case 'ArrayPattern': {
        const whole = createTemporary();
        const parts =
          target.type === 'ObjectPattern' ? writeObjectPattern(target, whole) : writeArrayPattern(target, whole);
        // Ends with `whole`, because an assignment returns its right side and not the assigned
        // parts: `x = [a] = items` must store `items` in `x`.
        return sequenceExpression(assignmentExpression(whole, source), ...parts, whole);
      }
      default:
        return assignmentExpression(writeTarget(target), source);
    }
  }

  function writeObjectPattern({ properties }: ObjectPattern, whole: GeneratedNode) {
    const keys: GeneratedNode[] = [];
    return properties.map(part => {
      if (part.type === 'RestElement')
        return writeAssignment(part.argument, createGuardCall('getRest', whole, ...keys));
      const key = writeKey(part);
      // A computed key is needed again if a rest element follows. For `{ [f()]: a, ...others }`,
      // getMember receives `held = f()` and getRest just `held`, so `f` is called once.
      const held = part.computed ? createTemporary() : key;
      keys.push(held);
      return writeAssignment(
        part.value,
        createGuardCall('getMember', whole, part.computed ? assignmentExpression(held, key) : key),
      );
    });
  }

  function writeArrayPattern({ elements }: ArrayPattern, whole: GeneratedNode) {
    const items = createTemporary();
    const hasOthers = elements.at(-1)?.type === 'RestElement';
    // For `[a, , ...b]`, `count` is 2 and `b` reads `items[2]`. The hole produces no assignment
    // but still counts, which keeps later indexes right.
    const count = elements.length - Number(hasOthers);
    const parts = elements.flatMap((element, index) => {
      const item = memberExpression(items, literal(index), true);
      return element ? writeAssignment(element.type === 'RestElement' ? element.argument : element, item) : [];
    });
    return [
      assignmentExpression(items, createGuardCall('getItems', whole, literal(count), literal(hasOthers))),
      ...parts,
    ];
  }

  function writeDeclaration({ kind, declarations }: VariableDeclaration) {
    if (kind.endsWith('using')) refuse(kind);
    return declarations.flatMap(({ id, init }) => {
      if (init) return writeAssignment(id, writeNamed(init, id));
      // `var x;` leaves the current value alone. `let x;` has to reset it, since declarations
      // become plain assignments and `x` would otherwise keep its value from the previous pass of
      // a loop.
      return kind === 'var' ? [] : assignmentExpression(writeTarget(id), undefinedLiteral);
    });
  }

  function writeDelete(deleted: Expression): GeneratedNode {
    // The target is generated inside the callback, so that writeChain collects its null checks. If
    // `a` is null, `delete a?.b` returns true, not undefined.
    if (deleted.type === 'ChainExpression') return writeChain(() => writeDelete(deleted.expression), literal('true'));
    return { type: 'UnaryExpression', operator: 'delete', prefix: true, argument: writeTarget(deleted) };
  }

  return { writeTarget, writeAssignment, writeDeclaration, writeDelete };
}
