import type { AnyNode, Expression, Identifier, VariableDeclaration } from 'acorn';
import { type Access, isPrivate, place } from './access';
import { arrow, assign, type Code, member, name, nothing, partsOf, sequence, uses } from './nodes';
import { guard, isName, type Maybe, refuse, type Writer } from './writer';

export type Targets = ReturnType<typeof createTargets>;

/** Writes what is declared, assigned or deleted. */
export function createTargets({ variables, write, writeNamed, rebuild }: Writer, access: Access) {
  const { writeKey, writeMember, writeStep } = access;

  function writePlace(target: Identifier) {
    const written = place(variables.of(target) ?? refuse('arguments as a variable'));
    return variables.isRefused(target) ? member(guard('constant', written), name('value')) : written;
  }

  /** In a pattern a target gets what no expression has guarded. */
  function writeTarget(target: AnyNode, isInPattern = false): Code {
    switch (target.type) {
      case 'Identifier':
        return writePlace(target);
      case 'MemberExpression':
        // It would be written to the receiver, whatever that is.
        if (target.object.type === 'Super') refuse('super as a target');
        if (!isInPattern) return writeMember(target);
        if (isPrivate(target)) refuse('a private member in a pattern');
        return member(guard('place', write(target.object), writeKey(target)), name('value'));
      case 'ObjectPattern':
      case 'ArrayPattern': {
        if (!isInPattern) return rebuild(target, ...partsOf(target).map(asTarget));
        // Within the arrow function below they would be undeclared names.
        if (uses([target], 'AwaitExpression', 'YieldExpression'))
          refuse('await or yield in a pattern within another one');
        const given = variables.freshName();
        const taker = arrow([given], sequence(assign(writeTarget(target), given)));
        return member(guard('taker', taker), name('value'));
      }
      case 'Property':
        return { ...rebuild(target, [target.key, writeKey(target)], asTarget(target.value)), shorthand: false };
      case 'AssignmentPattern':
        return rebuild(target, asTarget(target.left), [target.right, writeNamed(target.right, target.left)]);
      case 'RestElement':
        return rebuild(target, asTarget(target.argument));
      default:
        return write(target);
    }
  }
  const asTarget = (target: Maybe): [Maybe, Code] => [target, target ? writeTarget(target, true) : nothing];

  /** The engine asks nobody when it takes something apart, so what a pattern gets is guarded first. */
  function take(target: AnyNode, source: Code): Code {
    if (isName(target)) return assign(writeTarget(target), source);
    return sequence(assign(writeTarget(target), guard('value', source)));
  }

  function writeDeclared({ kind, declarations }: VariableDeclaration) {
    if (kind.endsWith('using')) refuse(kind);
    return declarations.flatMap(({ id, init }) => {
      if (init) return take(id, writeNamed(init, id));
      return kind === 'var' ? [] : assign(writeTarget(id), nothing);
    });
  }

  function writeDeleted(deleted: Expression) {
    const last = deleted.type === 'ChainExpression' ? deleted.expression : undefined;
    if (last?.type !== 'MemberExpression') return writeTarget(deleted);
    return member(guard('end', writeStep(last.object)), writeKey(last), { computed: true, optional: true });
  }

  return { writeTarget, take, writeDeclared, writeDeleted };
}
