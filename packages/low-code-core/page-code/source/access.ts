import type {
  AnyNode,
  CallExpression,
  Expression,
  Identifier,
  Literal,
  MemberExpression,
  PrivateIdentifier,
  Super,
  TaggedTemplateExpression,
} from 'acorn';
import { arrow, type Code, call, list, member, name, nothing, sequence, textOf } from './nodes';
import type { Variable } from './variables';
import { guard, type Writer } from './writer';

export const isPrivate = ({ property }: MemberExpression) => property.type === 'PrivateIdentifier';

export const place = ({ round, written }: Variable) => (round ? member(name(round), name(written)) : name(written));

export type Access = ReturnType<typeof createAccess>;

/** Writes what reads variables and members, and what calls them. */
export function createAccess({ variables, write }: Writer) {
  const marks = new Map<string, string>();

  /** A label or a private member. */
  function writeMark({ type, name: given }: Identifier | PrivateIdentifier): Code {
    if (!marks.has(given)) marks.set(given, variables.nameFor(given));
    return { type, name: marks.get(given) };
  }

  function writeName(node: Identifier) {
    if (node.name === 'arguments') return guard('list', name(node.name));
    const variable = variables.of(node);
    if (!variable) return guard('missing', textOf(node.name));
    return variable.isParameter || variable.isUnguarded ? guard('value', place(variable)) : place(variable);
  }

  /** The name of a member as a text, whatever it is. */
  function writeKey({ computed, ...node }: { computed: boolean; key?: AnyNode; property?: AnyNode }) {
    const key = (node.key ?? node.property) as AnyNode;
    if (key.type === 'PrivateIdentifier') return writeMark(key);
    if (computed) return write(key);
    return textOf(key.type === 'Identifier' ? key.name : (key as Literal).value);
  }

  function writeMember(node: MemberExpression) {
    // Without a receiver it would be that of the window.
    if (node.object.type === 'Super') {
      const found = member({ type: 'Super' }, writeKey(node), { computed: true });
      return sequence(guard('checkReceiver', { type: 'ThisExpression' }), found);
    }
    return member(write(node.object), writeKey(node), { computed: !isPrivate(node), optional: node.optional });
  }

  function writeRead(node: MemberExpression) {
    if (isPrivate(node)) return writeMember(node);
    if (node.object.type === 'Super') return guard('value', writeMember(node));
    return guard('get', write(node.object), writeKey(node));
  }

  /** A function that is called, with what it is called on. */
  function writeCalled(called: Expression | Super) {
    if (called.type === 'Super') return { type: called.type };
    if (called.type !== 'MemberExpression') {
      const written = write(called);
      // It isn't called on the record of a round.
      return written.type === 'MemberExpression' ? sequence(nothing, written) : written;
    }
    if (isPrivate(called)) return writeMember(called);
    if (called.object.type === 'Super') return guard('bind', write(called), guard('value', { type: 'ThisExpression' }));
    return guard('method', write(called.object), writeKey(called));
  }

  const writeCall = ({ callee, arguments: args }: CallExpression) => call(writeCalled(callee), args.map(write));

  function writeTagged({ tag, quasi }: TaggedTemplateExpression) {
    const cooked = quasi.quasis.map(({ value }) => (typeof value.cooked === 'string' ? textOf(value.cooked) : nothing));
    const raw = quasi.quasis.map(({ value }) => textOf(value.raw));
    return call(writeCalled(tag), [guard('template', list(cooked), list(raw)), ...quasi.expressions.map(write)]);
  }

  /** A chain with `?.` in steps, of which the engine leaves out the rest where there is nothing to go on from. */
  function writeStep(node: Expression | Super): Code {
    const stepTo = (before: Expression | Super, isOptional: boolean | undefined, step: string, args: Code[]) => {
      const from = isOptional ? member(writeStep(before), name('some')) : writeStep(before);
      return call(member(from, name(step), { optional: isOptional }), args);
    };
    if (node.type === 'CallExpression') return stepTo(node.callee, node.optional, 'call', node.arguments.map(write));
    if (node.type !== 'MemberExpression') return guard('begin', write(node));
    if (node.object.type === 'Super') return guard('begin', write(node), { type: 'ThisExpression' });
    if (!isPrivate(node)) return stepTo(node.object, node.optional, 'to', [writeKey(node)]);
    const given = variables.freshName();
    return stepTo(node.object, node.optional, 'by', [arrow([given], member(given, writeKey(node)))]);
  }

  return { writeMark, writeName, writeKey, writeMember, writeRead, writeCall, writeTagged, writeStep };
}
