/*
 * Turns assignment targets, declarations and `delete` into generated code. `give` is the centre:
 * it takes a pattern apart recursively until it reaches a variable or member, which `writeTarget`
 * writes as something assignable. Patterns become sequences that first store the source in a held
 * place and then read the parts from there through guard calls, so the source is evaluated once.
 */
import type { AnyNode, ArrayPattern, Expression, ObjectPattern, VariableDeclaration } from 'acorn';
import { type Access, place } from './access';
import { assign, binary, type Code, choose, literal, member, name, nothing, sequence } from './nodes';
import { guard, refuse, type Writer } from './writer';

export type Targets = ReturnType<typeof createTargets>;

/** Writes what is declared, assigned or deleted. */
export function createTargets({ variables, write, writeNamed, hold }: Writer, access: Access) {
  const { writeKey, writeMember, writeChain } = access;

  function writeTarget(target: AnyNode): Code {
    if (target.type === 'MemberExpression') return writeMember(target);
    const variable = variables.of(target);
    if (!variable) return write(target);
    // An assignment to a member of nothing throws a `TypeError`, as that to a constant does.
    return variables.isRefused(target) ? member(nothing, name('constant')) : place(variable);
  }

  /**
   * Gives a target what has been guarded. The engine would ask nobody when it takes something apart, so each part that a
   * pattern names is read by itself: `{ a, b: [c] } = d` becomes `a = d.a, [c] = d.b`, and so on.
   */
  function give(target: AnyNode, source: Code): Code {
    switch (target.type) {
      case 'AssignmentPattern': {
        // The source is used twice, in the test and as the result, so it's held first. `a = 1`
        // given `s` becomes `a = (t = s) === nothing ? 1 : t`, which evaluates the default only if
        // needed.
        const given = hold();
        const isMissing = binary(assign(given, source), '===', nothing);
        return give(target.left, choose(isMissing, writeNamed(target.right, target.left), given));
      }
      case 'ObjectPattern':
      case 'ArrayPattern': {
        const whole = hold();
        const parts = target.type === 'ObjectPattern' ? giveMembers(target, whole) : giveItems(target, whole);
        // The parts read `whole`, so its assignment must come first. It's also the last
        // expression, since a destructuring assignment evaluates to its right side.
        return sequence(assign(whole, source), ...parts, whole);
      }
      default:
        return assign(writeTarget(target), source);
    }
  }

  // Collects the keys in pattern order, so that a rest element, which is last by syntax, can pass
  // on those already taken. `{ a, [k]: b, ...c }` reads `a`, then `t = k`, and finally calls
  // `others` with `a` and `t`. Holding `t` avoids evaluating `k` twice.
  function giveMembers({ properties }: ObjectPattern, whole: Code) {
    const keys: Code[] = [];
    return properties.map(part => {
      if (part.type === 'RestElement') return give(part.argument, guard('others', whole, ...keys));
      const key = writeKey(part);
      const held = part.computed ? hold() : key;
      keys.push(held);
      return give(part.value, guard('get', whole, part.computed ? assign(held, key) : key));
    });
  }

  // For `[a, , ...b]`, `count` is 2 and `hasOthers` is true. Then `a` is read from `items[0]`, the
  // hole at 1 is skipped, and `b` is read from `items[2]`, where the guard must therefore put the
  // remaining items.
  function giveItems({ elements }: ArrayPattern, whole: Code) {
    const items = hold();
    const hasOthers = elements.at(-1)?.type === 'RestElement';
    const count = elements.length - Number(hasOthers);
    const parts = elements.flatMap((element, index) => {
      const item = member(items, literal(index), true);
      return element ? give(element.type === 'RestElement' ? element.argument : element, item) : [];
    });
    return [assign(items, guard('items', whole, literal(count), literal(hasOthers))), ...parts];
  }

  function writeDeclared({ kind, declarations }: VariableDeclaration) {
    // Matches both `using` and `await using`. `refuse` throws, so nothing is written for them.
    if (kind.endsWith('using')) refuse(kind);
    return declarations.flatMap(({ id, init }) => {
      if (init) return give(id, writeNamed(init, id));
      // `var a = 1; var a;` must keep the 1, whereas `let a;` in a loop body has to start empty in
      // each iteration.
      return kind === 'var' ? [] : assign(writeTarget(id), nothing);
    });
  }

  function writeDelete(deleted: Expression): Code {
    // In JavaScript, `delete a?.b` is `true` if `a` is null or undefined, hence the second
    // argument.
    if (deleted.type === 'ChainExpression') return writeChain(() => writeDelete(deleted.expression), literal('true'));
    return { type: 'UnaryExpression', operator: 'delete', prefix: true, argument: writeTarget(deleted) };
  }

  return { writeTarget, give, writeDeclared, writeDelete };
}
