import type {
  AnonymousClassDeclaration,
  AnyNode,
  ClassDeclaration,
  ClassExpression,
  FunctionExpression,
  Identifier,
  MethodDefinition,
  Pattern,
  Property,
  PropertyDefinition,
  StaticBlock,
} from 'acorn';
import { type Access, place } from './access';
import {
  arrow,
  block,
  type Code,
  call,
  declaration,
  type Functional,
  name,
  nothing,
  partsOf,
  sequence,
  statement,
  textOf,
  uses,
} from './nodes';
import type { Targets } from './targets';
import { isGiven } from './variables';
import { guard, isDeclared, isName, keepGoing, type Writer } from './writer';

type Class = ClassDeclaration | AnonymousClassDeclaration | ClassExpression;

/** Functions that are declared can be used before. */
export const writeStatements = (statements: AnyNode[], write: Writer['write']) =>
  [...statements.filter(isDeclared), ...statements.filter(node => !isDeclared(node))].map(write);

/** Writes functions, classes, and the members of records, which may be either. */
export function createFunctions(writer: Writer, { writeKey }: Access, { take }: Targets) {
  const { variables, write, writeNamed, rebuild } = writer;
  const ownName = (id: Identifier | null | undefined) => id && name(variables.ownName(id)?.written ?? '');

  /** Engines may have one variable for all rounds of a loop, so what is made in one takes its record along. */
  function keep(node: AnyNode, made: Code) {
    const rounds = [...(variables.scope(node)?.kept ?? [])].map(name);
    return rounds.length ? call(arrow(rounds, made), rounds) : made;
  }

  function writeBody(node: AnyNode, statements: AnyNode[], ...before: Code[]): Code[] {
    const isStrict = statements.some(part => part.type === 'ExpressionStatement' && part.directive === 'use strict');
    const declared = variables.scope(node)?.declared?.map(name) ?? [];
    return [
      ...(isStrict ? [statement(textOf('use strict'))] : []),
      ...(declared.length ? [declaration('var', declared)] : []),
      ...[keepGoing, ...before].map(statement),
      ...writeStatements(statements, write),
    ];
  }

  function writeFunction(node: Functional): Code {
    const { body, params } = node;
    const statements =
      body.type === 'BlockStatement' ? body.body : [{ type: 'ReturnStatement', argument: body } as AnyNode];
    const taken = params.map(takeParameter);
    const written = {
      ...node,
      type: isDeclared(node) ? 'FunctionExpression' : node.type,
      id: isDeclared(node) ? null : ownName(node.id),
      params: taken.map(({ param }) => param),
      body: block(...writeBody(node, statements, ...taken.flatMap(({ before }) => before ?? []))),
    };
    // A phone's engine gives nothing for an async arrow function with other parameters than names.
    if (!node.async || node.type !== 'ArrowFunctionExpression' || params.every(isName)) return written;
    return { ...written, async: false, body: call(arrow([], written.body, { async: true }), []) };
  }

  /** Most parameters get their value when the function has begun, and could be stopped. */
  function takeParameter(node: Pattern): { param: Code; before?: Code } {
    const variable = variables.of(node);
    if (variable && isGiven(variable)) return { param: place(variable) };
    const given = variables.freshName();
    if (node.type === 'RestElement') {
      return { param: { type: node.type, argument: given }, before: take(node.argument, guard('list', given)) };
    }
    if (node.type !== 'AssignmentPattern') return { param: given, before: take(node, given) };
    const test = { type: 'BinaryExpression', operator: '===', left: given, right: nothing };
    const consequent = writeNamed(node.right, node.left);
    const source = { type: 'ConditionalExpression', test, consequent, alternate: given };
    // It doesn't count for the function's length.
    return { param: { type: node.type, left: given, right: nothing }, before: take(node.left, source) };
  }

  const writeOwn = (node: Functional, functionName = node.id?.name) =>
    guard('own', keep(node, writeFunction(node)), ...(functionName ? [textOf(functionName)] : []));

  /** The guards have to know a class before its own code runs, which could put something else into it. */
  function writeClass(node: Class, className = node.id?.name): Code {
    const own = (made: Code) => guard('ownClass', made, ...(className ? [textOf(className)] : []));
    const isRun = (part: AnyNode): part is StaticBlock | PropertyDefinition =>
      part.type === 'StaticBlock' || (part.type === 'PropertyDefinition' && part.static);
    const firstRun = node.body.body.find(isRun);

    const members = node.body.body.map(part => {
      if (part.type === 'MethodDefinition') return writeMethod(part);
      const before = part === firstRun ? [own({ type: 'ThisExpression' })] : [];
      if (part.type === 'StaticBlock') return { type: part.type, body: writeBody(part, part.body, ...before) };
      const value = part.value ? writeNamed(part.value, part) : nothing;
      return {
        ...rebuild(part, [part.key, writeKey(part)], [part.value, value]),
        value: sequence(keepGoing, ...before, value),
      };
    });
    const written = { ...rebuild(node, [node.body, block(...members)]), type: 'ClassExpression', id: ownName(node.id) };
    return own(keep(node, written));
  }

  function writeMethod(node: MethodDefinition) {
    const key = node.kind === 'constructor' ? name(node.kind) : writeKey(node);
    return rebuild(node, [node.key, key], [node.value, writeFunction(node.value)]);
  }

  function writeProperty(node: Property) {
    const { key, value } = node;
    if (node.kind !== 'init') {
      // Over `super` in an accessor with a plain name, a phone's engine crashes, and the app with it.
      const accessor = rebuild(node, [key, writeKey(node)], [value, writeFunction(value as FunctionExpression)]);
      return { ...accessor, computed: true };
    }
    const isMethod = node.method && uses(partsOf(value), 'Super');
    const written = isMethod ? writeFunction(value as FunctionExpression) : writeNamed(value, node);
    // As a plain field this one would be the record's prototype.
    const computed = node.computed || ((node.shorthand || node.method) && (key as Identifier).name === '__proto__');
    return { ...rebuild(node, [key, writeKey(node)], [value, written]), method: isMethod, shorthand: false, computed };
  }

  const writeRecord = (node: AnyNode) => keep(node, rebuild(node));

  return { writeFunction, writeOwn, writeClass, writeProperty, writeRecord };
}
