import type * as acorn from 'acorn';
import type { AnyNode } from 'acorn';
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

const isPrivate = ({ property }: acorn.MemberExpression) => property.type === 'PrivateIdentifier';

export type Access = ReturnType<typeof createAccess>;

/** Writes what reads variables and members, and what calls them. */
export function createAccess({ variables, write, hold }: Writer) {
  const marks = new Map<string, string>();

  /** A label or a private member. */
  function writeMark({ type, name: given }: acorn.Identifier | acorn.PrivateIdentifier): Code {
    if (!marks.has(given)) marks.set(given, variables.nameFor(given));
    return { type, name: marks.get(given) };
  }

  function writeName(node: acorn.Identifier) {
    const variable = variables.of(node);
    return variable ? place(variable) : guard('missing', textOf(node.name));
  }

  /** The name of a member as a text, whatever it is. */
  function writeKey({ computed, ...node }: { computed: boolean; key?: AnyNode; property?: AnyNode }) {
    const key = (node.key ?? node.property) as AnyNode;
    if (key.type === 'PrivateIdentifier') return writeMark(key);
    if (computed) return write(key);
    return textOf(key.type === 'Identifier' ? key.name : (key as acorn.Literal).value);
  }

  const writeObject = ({ object, optional }: acorn.MemberExpression) => writeLink(write(object), optional);

  /** A member as the engine finds it, which is how it can be assigned to. */
  function writeMember(node: acorn.MemberExpression, object = writeObject(node)) {
    const key = writeKey(node);
    if (isPrivate(node)) return member(object, key);
    // Without a receiver, `super` would read and write members of the window.
    const checked =
      node.object.type === 'Super' ? sequence(guard('checkReceiver', { type: 'ThisExpression' }), key) : key;
    return member(object, checked, true);
  }

  function writeRead(node: acorn.MemberExpression, object = writeObject(node)) {
    if (isPrivate(node)) return guard('privately', writeMember(node, object));
    return node.object.type === 'Super'
      ? guard('value', writeMember(node, object))
      : guard('get', object, writeKey(node));
  }

  /** A function that is called, with what it is called on. */
  function writeCalled(called: acorn.Expression | acorn.Super, isOptional = false): Code {
    if (called.type !== 'MemberExpression') {
      const written = writeLink(write(called), isOptional);
      // It isn't called on the record of a round.
      return written.type === 'MemberExpression' ? sequence(nothing, written) : written;
    }
    if (called.object.type === 'Super') return guard('bind', writeLink(writeRead(called), isOptional), receiver);
    if (isOptional) {
      const object = hold();
      const found = writeRead(called, assign(object, writeObject(called)));
      return guard('bind', writeLink(found, true), object);
    }
    return isPrivate(called) ? writeMember(called) : guard('method', writeObject(called), writeKey(called));
  }

  const writeCall = ({ callee, optional, arguments: args }: acorn.CallExpression) =>
    call(writeCalled(callee, optional), args.map(write));

  function writeTagged({ tag, quasi }: acorn.TaggedTemplateExpression) {
    const cooked = quasi.quasis.map(({ value }) => textOf(value.cooked));
    const raw = quasi.quasis.map(({ value }) => textOf(value.raw));
    return call(writeCalled(tag), [guard('template', list(cooked), list(raw)), ...quasi.expressions.map(write)]);
  }

  /** What ends the chain that is being written. */
  let ends: Code[] = [];

  /** What a chain goes on from; before `?.` it is looked at first. */
  function writeLink(found: Code, isOptional: boolean) {
    if (!isOptional) return found;
    const held = hold();
    ends.push(binary(assign(held, found), '==', literal('null')));
    return held;
  }

  /** A chain with `?.`: `a?.b?.c` becomes `(x = a) == null || (y = x.b) == null ? undefined : y.c`. */
  function writeChain(writeLast: () => Code, otherwise = nothing) {
    const around = ends;
    ends = [];
    const last = writeLast();
    const test = ends.reduce((one, other) => binary(one, '||', other));
    ends = around;
    return choose(test, otherwise, last);
  }

  return { writeMark, writeName, writeKey, writeMember, writeRead, writeCall, writeTagged, writeChain };
}
