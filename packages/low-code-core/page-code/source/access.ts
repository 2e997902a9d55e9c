import type * as acorn from 'acorn';
import type { AnyNode } from 'acorn';
import {
  assignmentExpression,
  binaryExpression,
  callExpression,
  conditionalExpression,
  type GeneratedNode,
  list,
  literal,
  memberExpression,
  name,
  sequenceExpression,
  stringLiteral,
  undefinedLiteral,
} from './nodes';
import type { Variable } from './variables';
import { type CodeTransformer, createGuardCall } from './writer';

export const createVariableReferenceAst = ({ iteration, generatedName }: Variable) =>
  iteration ? memberExpression(name(iteration), name(generatedName)) : name(generatedName);

export const guardedThisAst = createGuardCall('wrapReceiver', { type: 'ThisExpression' });

const isPrivate = ({ property }: acorn.MemberExpression) => property.type === 'PrivateIdentifier';

export type AccessTransformer = ReturnType<typeof createAccessTransformer>;

/** Creates the functions that generate sandboxed code for reading variables and members and for calling functions. */
export function createAccessTransformer({ variables, write, createTemporary }: CodeTransformer) {
  const labels = new Map<string, string>();

  /** Replaces the name of a statement label or private member with a generated one. */
  function writeLabel({ type, name: given }: acorn.Identifier | acorn.PrivateIdentifier): GeneratedNode {
    if (!labels.has(given)) labels.set(given, variables.createUniqueName(given));
    return { type, name: labels.get(given) };
  }

  function writeName(node: acorn.Identifier) {
    const variable = variables.resolve(node);
    return variable
      ? createVariableReferenceAst(variable)
      : createGuardCall('throwUndeclared', stringLiteral(node.name));
  }

  /** Generates the key of a member as an expression: `a.b` and `a['b']` both become "b". */
  function writeKey({ computed, ...node }: { computed: boolean; key?: AnyNode; property?: AnyNode }) {
    const key = (node.key ?? node.property) as AnyNode;
    if (key.type === 'PrivateIdentifier') return writeLabel(key);
    if (computed) return write(key);
    return stringLiteral(key.type === 'Identifier' ? key.name : (key as acorn.Literal).value);
  }

  const writeObject = ({ object, optional }: acorn.MemberExpression) => writeLink(write(object), optional);

  /** Generates a member expression without a guard, for use as the target of an assignment. */
  function writeMember(node: acorn.MemberExpression, object = writeObject(node)) {
    const key = writeKey(node);
    if (isPrivate(node)) return memberExpression(object, key);
    // Checks the receiver of a method that uses `super`. Without a receiver, `super` would access the global object.
    const checked =
      node.object.type === 'Super'
        ? sequenceExpression(createGuardCall('checkReceiver', { type: 'ThisExpression' }), key)
        : key;
    return memberExpression(object, checked, true);
  }

  function writeRead(node: acorn.MemberExpression, object = writeObject(node)) {
    if (isPrivate(node)) return createGuardCall('getPrivate', writeMember(node, object));
    return node.object.type === 'Super'
      ? createGuardCall('wrap', writeMember(node, object))
      : createGuardCall('getMember', object, writeKey(node));
  }

  /** Generates the called function of a call expression, bound to its receiver. */
  function writeCallee(called: acorn.Expression | acorn.Super, isOptional = false): GeneratedNode {
    if (called.type !== 'MemberExpression') {
      const written = writeLink(write(called), isOptional);
      // Generates `(void 0, iteration.f)()` instead of `iteration.f()`, which would pass the object `iteration` to `f`
      // as `this`.
      return written.type === 'MemberExpression' ? sequenceExpression(undefinedLiteral, written) : written;
    }
    if (called.object.type === 'Super')
      return createGuardCall('bind', writeLink(writeRead(called), isOptional), guardedThisAst);
    if (isOptional) {
      const object = createTemporary();
      const found = writeRead(called, assignmentExpression(object, writeObject(called)));
      return createGuardCall('bind', writeLink(found, true), object);
    }
    return isPrivate(called)
      ? writeMember(called)
      : createGuardCall('getMethod', writeObject(called), writeKey(called));
  }

  const writeCall = ({ callee, optional, arguments: args }: acorn.CallExpression) =>
    callExpression(writeCallee(callee, optional), args.map(write));

  function writeTagged({ tag, quasi }: acorn.TaggedTemplateExpression) {
    const cooked = quasi.quasis.map(({ value }) => stringLiteral(value.cooked));
    const raw = quasi.quasis.map(({ value }) => stringLiteral(value.raw));
    return callExpression(writeCallee(tag), [
      createGuardCall('createTemplate', list(cooked), list(raw)),
      ...quasi.expressions.map(write),
    ]);
  }

  /** Null checks of the optional chain whose code is being generated. */
  let nullChecks: GeneratedNode[] = [];

  /** Adds a null check for `found`, the value to the left of a `?.` in an optional chain. */
  function writeLink(found: GeneratedNode, isOptional: boolean) {
    if (!isOptional) return found;
    const held = createTemporary();
    nullChecks.push(binaryExpression(assignmentExpression(held, found), '==', literal('null')));
    return held;
  }

  /** Generates an optional chain: `a?.b?.c` becomes `(x = a) == null || (y = x.b) == null ? undefined : y.c`. */
  function writeChain(writeLast: () => GeneratedNode, otherwise = undefinedLiteral) {
    const outerChecks = nullChecks;
    nullChecks = [];
    const last = writeLast();
    const test = nullChecks.reduce((one, other) => binaryExpression(one, '||', other));
    nullChecks = outerChecks;
    return conditionalExpression(test, otherwise, last);
  }

  return { writeLabel, writeName, writeKey, writeMember, writeRead, writeCall, writeTagged, writeChain };
}
