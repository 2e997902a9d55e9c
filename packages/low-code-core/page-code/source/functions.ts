import type * as acorn from 'acorn';
import type { AnyNode } from 'acorn';
import type { Access } from './access';
import {
  arrow,
  assign,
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
import { guard, isDeclared, keepGoing, type Writer } from './writer';

type Class = acorn.ClassDeclaration | acorn.AnonymousClassDeclaration | acorn.ClassExpression;

/** Functions that are declared can be used before. */
export const writeStatements = (statements: AnyNode[], write: Writer['write']) =>
  [...statements.filter(isDeclared), ...statements.filter(node => !isDeclared(node))].map(write);

/** Writes functions, classes, and the members of records, which may be either. */
export function createFunctions(writer: Writer, { writeKey }: Access, { writeAssignment }: Targets) {
  const { variables, write, writeNamed } = writer;
  const ownName = (id: acorn.Identifier | null | undefined) => name(variables.getOwnName(id)?.generatedName ?? '');
  const writeOptionalName = (given?: string) => (given ? textOf(given) : nothing);

  /**
   * Engines may have one variable for all rounds of a loop, so what is made in one takes its record along: `() => n` becomes
   * `(round => () => round.n)(round)`. Parts that aren't functions of their own are handed over, as they may wait for
   * something, which they can only do `outside`.
   */
  function captureIterations(closures: AnyNode[], writeResult: (passAsArgument: (part: Code) => Code) => Code) {
    const iterations = new Set(closures.flatMap(maker => [...(variables.getScope(maker)?.capturedIterations ?? [])]));
    if (!iterations.size) return writeResult(part => part);
    const args = [...iterations].map(name);
    const params = [...args];
    const made = writeResult(part => {
      const given = variables.createTemporaryName();
      args.push(part);
      params.push(given);
      return given;
    });
    return call(arrow(params, made), args);
  }

  /** What runs in a function, or in what is like one, after some steps of its own. */
  function writeBody(node: AnyNode, statements: AnyNode[], writeFirst: () => Code[]): Code[] {
    const outerTemporaries = writer.temporaries;
    writer.temporaries = [];
    const written = [...[keepGoing, ...writeFirst()].map(statement), ...writeStatements(statements, write)];
    const declared = [...(variables.getScope(node)?.hoistedNames ?? []).map(name), ...writer.temporaries];
    writer.temporaries = outerTemporaries;
    return declared.length ? [declaration('var', declared), ...written] : written;
  }

  function writeFunction(node: Functional): Code {
    const { body, params } = node;
    const statements =
      body.type === 'BlockStatement' ? body.body : [{ type: 'ReturnStatement', argument: body } as AnyNode];
    // What it is called with is guarded first. A parameter with a default doesn't count for the function's length.
    const parameters = params.map(parameter => {
      const given = variables.createTemporaryName();
      const { type } = parameter;
      if (type === 'RestElement') {
        return { param: { type, argument: given }, target: parameter.argument, source: given };
      }
      const param = type === 'AssignmentPattern' ? { type, left: given, right: nothing } : given;
      return { param, target: parameter, source: guard('wrap', given) };
    });
    const writeFirst = () => [
      ...saveArguments(node),
      ...parameters.map(({ target, source }) => writeAssignment(target, source)),
    ];
    const written = {
      ...node,
      id: ownName(node.id),
      params: parameters.map(({ param }) => param),
      body: block(...writeBody(node, statements, writeFirst)),
    };
    // A phone's engine gives nothing for an async arrow function with other parameters than names.
    const areNames = written.params.every(({ type }) => type === 'Identifier');
    if (!node.async || node.type !== 'ArrowFunctionExpression' || areNames) return written;
    return { ...written, async: false, body: call(arrow([], written.body, true), []) };
  }

  function saveArguments(node: Functional) {
    const given = variables.getScope(node)?.variables.get('arguments');
    return given ? [assign(name(given.generatedName), name('arguments'))] : [];
  }

  const writeRegistered = (node: Functional, functionName = node.id?.name) =>
    guard(
      'registerFunction',
      captureIterations([node], () => writeFunction(node)),
      writeOptionalName(functionName),
    );

  /** The guards have to know a class before its own code runs, which finds it in `this`. */
  function writeClass(node: Class, className = node.id?.name): Code {
    const register = (made: Code) => guard('registerClass', made, writeOptionalName(className));
    const registerThis = register({ type: 'ThisExpression' });

    const writeMember = (part: acorn.ClassBody['body'][number], passAsArgument: (part: Code) => Code) => {
      if (part.type === 'StaticBlock')
        return { type: part.type, body: writeBody(part, part.body, () => [registerThis]) };
      const key = part.computed ? passAsArgument(writeKey(part)) : writeKey(part);
      if (part.type === 'MethodDefinition') return { ...part, key, value: writeFunction(part.value) };
      const value = part.value ? writeNamed(part.value, part) : nothing;
      return { ...part, key, value: sequence(keepGoing, ...(part.static ? [registerThis] : []), value) };
    };
    const written = captureIterations([node], passAsArgument => ({
      type: 'ClassExpression',
      id: ownName(node.id),
      superClass: node.superClass && passAsArgument(write(node.superClass)),
      body: block(...node.body.body.map(part => writeMember(part, passAsArgument))),
    }));
    return register(written);
  }

  function writeProperty(node: acorn.Property) {
    const isBound: boolean = isBoundToObject(node);
    return {
      ...node,
      key: writeKey(node),
      value: isBound ? writeFunction(node.value as acorn.FunctionExpression) : writeNamed(node.value, node),
      method: isBound && node.kind === 'init',
      shorthand: false,
      // What isn't written `name: value` could become the record's prototype otherwise, or end the app: a phone's engine
      // crashes over `super` in an accessor with a plain name.
      computed: node.computed || node.shorthand || node.method || node.kind !== 'init',
    };
  }

  /** Accessors, and methods with `super`, can't be made apart from their record. */
  const isBoundToObject = (part: acorn.Property | acorn.SpreadElement): part is acorn.Property =>
    part.type === 'Property' && (part.kind !== 'init' || (part.method && uses(partsOf(part.value), 'Super')));

  function writeObject({ type, properties }: acorn.ObjectExpression): Code {
    const closures = properties.filter(isBoundToObject).map(({ value }) => value);
    return captureIterations(closures, passAsArgument => ({
      type,
      properties: properties.map(part => {
        const written = write(part);
        if (part.type === 'SpreadElement') return { ...written, argument: passAsArgument(written.argument as Code) };
        const [key, value] = [written.key, written.value] as Code[];
        return {
          ...written,
          key: part.computed ? passAsArgument(key) : key,
          value: isBoundToObject(part) ? value : passAsArgument(value),
        };
      }),
    }));
  }

  return { writeFunction, writeRegistered, writeClass, writeProperty, writeObject };
}
