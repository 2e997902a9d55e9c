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

export const place = ({ iteration, generatedName }: Variable) =>
  iteration ? member(name(iteration), name(generatedName)) : name(generatedName);

export const receiver = guard('wrapReceiver', { type: 'ThisExpression' });

const isPrivate = ({ property }: acorn.MemberExpression) => property.type === 'PrivateIdentifier';

export type Access = ReturnType<typeof createAccess>;

/** Creates the functions that generate sandboxed code for reading variables and members and for calling functions. */
export function createAccess({ variables, write, createTemporary }: Writer) {
  const labels = new Map<string, string>();

  /** Replaces the name of a statement label or private member with a generated one. */
  function writeLabel({ type, name: given }: acorn.Identifier | acorn.PrivateIdentifier): Code {
    if (!labels.has(given)) labels.set(given, variables.createUniqueName(given));
    return { type, name: labels.get(given) };
  }

  function writeName(node: acorn.Identifier) {
    const variable = variables.resolve(node);
    return variable ? place(variable) : guard('throwUndeclared', textOf(node.name));
  }

  /** Generates the key of a member as an expression: `a.b` and `a['b']` both become "b". */
  function writeKey({ computed, ...node }: { computed: boolean; key?: AnyNode; property?: AnyNode }) {
    const key = (node.key ?? node.property) as AnyNode;
    if (key.type === 'PrivateIdentifier') return writeLabel(key);
    if (computed) return write(key);
    return textOf(key.type === 'Identifier' ? key.name : (key as acorn.Literal).value);
  }

  const writeObject = ({ object, optional }: acorn.MemberExpression) => writeLink(write(object), optional);

  /** Generates a member expression without a guard, for use as the target of an assignment. */
  function writeMember(node: acorn.MemberExpression, object = writeObject(node)) {
    const key = writeKey(node);
    if (isPrivate(node)) return member(object, key);
    // Checks the receiver of a method that uses `super`. Without a receiver, `super` would access the global object.
    const checked =
      node.object.type === 'Super' ? sequence(guard('checkReceiver', { type: 'ThisExpression' }), key) : key;
    return member(object, checked, true);
  }

  function writeRead(node: acorn.MemberExpression, object = writeObject(node)) {
    if (isPrivate(node)) return guard('getPrivate', writeMember(node, object));
    return node.object.type === 'Super'
      ? guard('wrap', writeMember(node, object))
      : guard('getMember', object, writeKey(node));
  }

  /** Generates the called function of a call expression, bound to its receiver. */
  function writeCallee(called: acorn.Expression | acorn.Super, isOptional = false): Code {
    if (called.type !== 'MemberExpression') {
      const written = writeLink(write(called), isOptional);
      // Generates `(void 0, iteration.f)()` instead of `iteration.f()`, which would pass the object `iteration` to `f`
      // as `this`.
      return written.type === 'MemberExpression' ? sequence(nothing, written) : written;
    }
    if (called.object.type === 'Super') return guard('bind', writeLink(writeRead(called), isOptional), receiver);
    if (isOptional) {
      const object = createTemporary();
      const found = writeRead(called, assign(object, writeObject(called)));
      return guard('bind', writeLink(found, true), object);
    }
    return isPrivate(called) ? writeMember(called) : guard('getMethod', writeObject(called), writeKey(called));
  }

  const writeCall = ({ callee, optional, arguments: args }: acorn.CallExpression) =>
    call(writeCallee(callee, optional), args.map(write));

  function writeTagged({ tag, quasi }: acorn.TaggedTemplateExpression) {
    const cooked = quasi.quasis.map(({ value }) => textOf(value.cooked));
    const raw = quasi.quasis.map(({ value }) => textOf(value.raw));
    return call(writeCallee(tag), [guard('createTemplate', list(cooked), list(raw)), ...quasi.expressions.map(write)]);
  }

  /** Null checks of the optional chain whose code is being generated. */
  let nullChecks: Code[] = [];

  /** Adds a null check for `found`, the value to the left of a `?.` in an optional chain. */
  function writeLink(found: Code, isOptional: boolean) {
    if (!isOptional) return found;
    const held = createTemporary();
    nullChecks.push(binary(assign(held, found), '==', literal('null')));
    return held;
  }

  /** Generates an optional chain: `a?.b?.c` becomes `(x = a) == null || (y = x.b) == null ? undefined : y.c`. */
  function writeChain(writeLast: () => Code, otherwise = nothing) {
    const outerChecks = nullChecks;
    nullChecks = [];
    const last = writeLast();
    const test = nullChecks.reduce((one, other) => binary(one, '||', other));
    nullChecks = outerChecks;
    return choose(test, otherwise, last);
  }

  return { writeLabel, writeName, writeKey, writeMember, writeRead, writeCall, writeTagged, writeChain };
}
