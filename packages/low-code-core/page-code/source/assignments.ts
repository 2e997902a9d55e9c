import type { AnyNode, ArrayPattern, Expression, ObjectPattern, VariableDeclaration } from 'acorn';
import { type AccessWriter, variableNode } from './access';
import { assign, binary, choose, type GeneratedNode, literal, member, name, nothing, sequence } from './nodes';
import { type CodeWriter, guard, refuse } from './writer';

export type AssignmentWriter = ReturnType<typeof createAssignmentWriter>;

/** Creates the functions that generate sandboxed code for declarations, assignments and `delete` expressions. */
export function createAssignmentWriter(
  { variables, write, writeNamed, createTemporary }: CodeWriter,
  access: AccessWriter,
) {
  const { writeKey, writeMember, writeChain } = access;

  function writeTarget(target: AnyNode): GeneratedNode {
    if (target.type === 'MemberExpression') return writeMember(target);
    const variable = variables.resolve(target);
    if (!variable) return write(target);
    // Assigning to a `const` must throw a `TypeError`. The generated code assigns to a member of undefined instead,
    // which throws one.
    return variables.isConstantAssignment(target) ? member(nothing, name('constant')) : variableNode(variable);
  }

  /**
   * Generates an assignment. The engine's own destructuring would bypass the guards, so each part of a pattern is read
   * separately: `{ a, b: [c] } = d` becomes `a = d.a, [c] = d.b`, and so on.
   */
  function writeAssignment(target: AnyNode, source: GeneratedNode): GeneratedNode {
    switch (target.type) {
      case 'AssignmentPattern': {
        const given = createTemporary();
        const isMissing = binary(assign(given, source), '===', nothing);
        return writeAssignment(target.left, choose(isMissing, writeNamed(target.right, target.left), given));
      }
      case 'ObjectPattern':
      case 'ArrayPattern': {
        const whole = createTemporary();
        const parts =
          target.type === 'ObjectPattern' ? writeObjectPattern(target, whole) : writeArrayPattern(target, whole);
        return sequence(assign(whole, source), ...parts, whole);
      }
      default:
        return assign(writeTarget(target), source);
    }
  }

  function writeObjectPattern({ properties }: ObjectPattern, whole: GeneratedNode) {
    const keys: GeneratedNode[] = [];
    return properties.map(part => {
      if (part.type === 'RestElement') return writeAssignment(part.argument, guard('getRest', whole, ...keys));
      const key = writeKey(part);
      const held = part.computed ? createTemporary() : key;
      keys.push(held);
      return writeAssignment(part.value, guard('getMember', whole, part.computed ? assign(held, key) : key));
    });
  }

  function writeArrayPattern({ elements }: ArrayPattern, whole: GeneratedNode) {
    const items = createTemporary();
    const hasOthers = elements.at(-1)?.type === 'RestElement';
    const count = elements.length - Number(hasOthers);
    const parts = elements.flatMap((element, index) => {
      const item = member(items, literal(index), true);
      return element ? writeAssignment(element.type === 'RestElement' ? element.argument : element, item) : [];
    });
    return [assign(items, guard('getItems', whole, literal(count), literal(hasOthers))), ...parts];
  }

  function writeDeclaration({ kind, declarations }: VariableDeclaration) {
    if (kind.endsWith('using')) refuse(kind);
    return declarations.flatMap(({ id, init }) => {
      if (init) return writeAssignment(id, writeNamed(init, id));
      return kind === 'var' ? [] : assign(writeTarget(id), nothing);
    });
  }

  function writeDelete(deleted: Expression): GeneratedNode {
    if (deleted.type === 'ChainExpression') return writeChain(() => writeDelete(deleted.expression), literal('true'));
    return { type: 'UnaryExpression', operator: 'delete', prefix: true, argument: writeTarget(deleted) };
  }

  return { writeTarget, writeAssignment, writeDeclaration, writeDelete };
}
