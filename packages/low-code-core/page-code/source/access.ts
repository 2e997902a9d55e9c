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
import {
  assign,
  binary,
  type Code,
  call,
  choose,
  list,
  literal,
  member,
  name,
  nothing,
  sequence,
  textOf,
} from './nodes';
import type { Variable } from './variables';
import { guard, type Writer } from './writer';

export const place = ({ round, written }: Variable) => (round ? member(name(round), name(written)) : name(written));

export const receiver = guard('receiver', { type: 'ThisExpression' });

export type Access = ReturnType<typeof createAccess>;

/** Writes what reads variables and members, and what calls them. */
export function createAccess({ variables, write, hold }: Writer) {
  const marks = new Map<string, string>();

  /** A label or a private member. */
  function writeMark({ type, name: given }: Identifier | PrivateIdentifier): Code {
    if (!marks.has(given)) marks.set(given, variables.nameFor(given));
    return { type, name: marks.get(given) };
  }

  function writeName(node: Identifier) {
    const variable = variables.of(node);
    if (!variable) return guard('missing', textOf(node.name));
    return variable.isParameter ? guard('value', place(variable)) : place(variable);
  }

  /** The name of a member as a text, whatever it is. */
  function writeKey({ computed, ...node }: { computed: boolean; key?: AnyNode; property?: AnyNode }) {
    const key = (node.key ?? node.property) as AnyNode;
    if (key.type === 'PrivateIdentifier') return writeMark(key);
    if (computed) return write(key);
    return textOf(key.type === 'Identifier' ? key.name : (key as Literal).value);
  }

  /** A member as the engine finds it. */
  function writeMember(node: MemberExpression, object = writeLink(node.object, node.optional)) {
    const key = writeKey(node);
    if (node.property.type === 'PrivateIdentifier') return member(object, key);
    // Without a receiver it would be that of the window.
    const isSuper = node.object.type === 'Super';
    return member(object, isSuper ? sequence(guard('checkReceiver', { type: 'ThisExpression' }), key) : key, {
      computed: true,
    });
  }

  function writeRead(node: MemberExpression, object = writeLink(node.object, node.optional)) {
    if (node.property.type === 'PrivateIdentifier') return writeMember(node, object);
    return node.object.type === 'Super'
      ? guard('value', writeMember(node, object))
      : guard('get', object, writeKey(node));
  }

  /** A function that is called, with what it is called on. */
  function writeCalled(called: Expression | Super, isOptional: boolean): Code {
    if (called.type !== 'MemberExpression') {
      const written = writeLink(called, isOptional);
      // It isn't called on the record of a round.
      return written.type === 'MemberExpression' ? sequence(nothing, written) : written;
    }
    if (called.object.type === 'Super') return guard('bind', writeFound(writeRead(called), isOptional), receiver);
    const object = writeLink(called.object, called.optional);
    if (!isOptional) {
      const isPrivate = called.property.type === 'PrivateIdentifier';
      return isPrivate ? writeMember(called, object) : guard('method', object, writeKey(called));
    }
    const holder = hold();
    return guard('bind', writeFound(writeRead(called, assign(holder, object)), isOptional), holder);
  }

  const writeCall = ({ callee, optional, arguments: args }: CallExpression) =>
    call(writeCalled(callee, optional), args.map(write));

  function writeTagged({ tag, quasi }: TaggedTemplateExpression) {
    const cooked = quasi.quasis.map(({ value }) => (typeof value.cooked === 'string' ? textOf(value.cooked) : nothing));
    const raw = quasi.quasis.map(({ value }) => textOf(value.raw));
    return call(writeCalled(tag, false), [guard('template', list(cooked), list(raw)), ...quasi.expressions.map(write)]);
  }

  /** What ends the chain that is being written. */
  let ends: Code[] = [];

  /** What a chain goes on from; before `?.` it is looked at first. */
  function writeFound(found: Code, isOptional: boolean) {
    if (!isOptional) return found;
    const held = hold();
    ends.push(binary(assign(held, found), '==', literal('null')));
    return held;
  }
  const writeLink = (node: Expression | Super, isOptional: boolean) =>
    writeFound(node.type === 'Super' ? { type: node.type } : write(node), isOptional);

  /** A chain with `?.`: `a?.b?.c` becomes `(x = a) == null || (y = x.b) == null ? undefined : y.c`. */
  function writeChain(writeLast: () => Code, otherwise = nothing) {
    const around = ends;
    ends = [];
    const last = writeLast();
    const test = ends.reduce((one, other) => ({ type: 'LogicalExpression', operator: '||', left: one, right: other }));
    ends = around;
    return choose(test, otherwise, last);
  }

  return { writeMark, writeName, writeKey, writeMember, writeRead, writeCall, writeTagged, writeChain };
}
