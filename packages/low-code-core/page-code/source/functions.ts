import type * as acorn from 'acorn';
import type { AnyNode } from 'acorn';
import type { AccessTransformer } from './access';
import type { AssignmentTransformer } from './assignments';
import {
  arrow,
  assignmentExpression,
  blockStatement,
  callExpression,
  containsNodeInSameFunction,
  expressionStatement,
  type FunctionNode,
  type GeneratedNode,
  getChildNodes,
  name,
  sequenceExpression,
  stringLiteral,
  undefinedLiteral,
  variableDeclaration,
} from './nodes';
import { type CodeTransformer, createGuardCall, isFunctionDeclaration, timeCheckAst } from './writer';

type Class = acorn.ClassDeclaration | acorn.AnonymousClassDeclaration | acorn.ClassExpression;

/** Generates statements, function declarations first, since they can be called before they are declared. */
export const transformAndHoistStatements = (statements: AnyNode[], write: CodeTransformer['write']) =>
  [...statements.filter(isFunctionDeclaration), ...statements.filter(node => !isFunctionDeclaration(node))].map(write);

/** Creates the functions that generate sandboxed code for functions, classes and object literals. */
export function createFunctionTransformer(
  writer: CodeTransformer,
  { writeKey }: AccessTransformer,
  { writeAssignment }: AssignmentTransformer,
) {
  const { variables, write, writeNamed } = writer;
  const ownName = (id: acorn.Identifier | null | undefined) => name(variables.getOwnName(id)?.generatedName ?? '');
  const writeOptionalName = (given?: string) => (given ? stringLiteral(given) : undefinedLiteral);

  /**
   * Generates closures that keep the loop variables of their own iteration. In Hermes, all iterations share their
   * variables, so `() => n` becomes `(iteration => () => iteration.n)(iteration)`. Other parts of the expression, such
   * as computed keys of a class, may contain `await` or `yield`. They are evaluated outside of the added arrow function
   * and passed to it as arguments.
   */
  function captureIterations(
    closures: AnyNode[],
    writeResult: (passAsArgument: (part: GeneratedNode) => GeneratedNode) => GeneratedNode,
  ) {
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
    return callExpression(arrow(params, made), args);
  }

  /** Generates the body of a function or static block. `writeFirst` returns the expressions to run first. */
  function writeBody(node: AnyNode, statements: AnyNode[], writeFirst: () => GeneratedNode[]): GeneratedNode[] {
    const outerTemporaries = writer.temporaries;
    writer.temporaries = [];
    const written = [
      ...[timeCheckAst, ...writeFirst()].map(expressionStatement),
      ...transformAndHoistStatements(statements, write),
    ];
    const declared = [...(variables.getScope(node)?.hoistedNames ?? []).map(name), ...writer.temporaries];
    writer.temporaries = outerTemporaries;
    return declared.length ? [variableDeclaration('var', declared), ...written] : written;
  }

  function writeFunction(node: FunctionNode): GeneratedNode {
    const { body, params } = node;
    const statements =
      body.type === 'BlockStatement' ? body.body : [{ type: 'ReturnStatement', argument: body } as AnyNode];
    // Guards each argument before it is assigned to its parameter. Parameters with a default value keep one in the
    // generated code, so that the function's `length` stays the same.
    const parameters = params.map(parameter => {
      const given = variables.createTemporaryName();
      const { type } = parameter;
      if (type === 'RestElement') {
        return { param: { type, argument: given }, target: parameter.argument, source: given };
      }
      const param = type === 'AssignmentPattern' ? { type, left: given, right: undefinedLiteral } : given;
      return { param, target: parameter, source: createGuardCall('wrap', given) };
    });
    const writeFirst = () => [
      ...saveArguments(node),
      ...parameters.map(({ target, source }) => writeAssignment(target, source)),
    ];
    const written = {
      ...node,
      id: ownName(node.id),
      params: parameters.map(({ param }) => param),
      body: blockStatement(...writeBody(node, statements, writeFirst)),
    };
    // Hermes only runs async arrow functions correctly if all parameters are plain names. Any other one becomes a
    // normal arrow function that calls an async one.
    const areNames = written.params.every(({ type }) => type === 'Identifier');
    if (!node.async || node.type !== 'ArrowFunctionExpression' || areNames) return written;
    return { ...written, async: false, body: callExpression(arrow([], written.body, true), []) };
  }

  function saveArguments(node: FunctionNode) {
    const given = variables.getScope(node)?.variables.get('arguments');
    return given ? [assignmentExpression(name(given.generatedName), name('arguments'))] : [];
  }

  const writeRegistered = (node: FunctionNode, functionName = node.id?.name) =>
    createGuardCall(
      'registerFunction',
      captureIterations([node], () => writeFunction(node)),
      writeOptionalName(functionName),
    );

  /**
   * Generates a class and the calls that register it with the guards, so that page code can use it. This has to happen
   * before static members are initialized, because their code can already access the class through `this`.
   */
  function writeClass(node: Class, className = node.id?.name): GeneratedNode {
    const register = (made: GeneratedNode) => createGuardCall('registerClass', made, writeOptionalName(className));
    const registerThis = register({ type: 'ThisExpression' });

    const writeMember = (
      part: acorn.ClassBody['body'][number],
      passAsArgument: (part: GeneratedNode) => GeneratedNode,
    ) => {
      if (part.type === 'StaticBlock')
        return { type: part.type, body: writeBody(part, part.body, () => [registerThis]) };
      const key = part.computed ? passAsArgument(writeKey(part)) : writeKey(part);
      if (part.type === 'MethodDefinition') return { ...part, key, value: writeFunction(part.value) };
      const value = part.value ? writeNamed(part.value, part) : undefinedLiteral;
      return { ...part, key, value: sequenceExpression(timeCheckAst, ...(part.static ? [registerThis] : []), value) };
    };
    const written = captureIterations([node], passAsArgument => ({
      type: 'ClassExpression',
      id: ownName(node.id),
      superClass: node.superClass && passAsArgument(write(node.superClass)),
      body: blockStatement(...node.body.body.map(part => writeMember(part, passAsArgument))),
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
      // Shorthand properties, methods and accessors get a computed key. Without it, a shorthand `__proto__` would set
      // the object's prototype, and Hermes would crash on `super` in an accessor.
      computed: node.computed || node.shorthand || node.method || node.kind !== 'init',
    };
  }

  /**
   * Whether the property is an accessor or a method that uses `super`. Its function can't be moved out of the object
   * literal.
   */
  const isBoundToObject = (part: acorn.Property | acorn.SpreadElement): part is acorn.Property =>
    part.type === 'Property' &&
    (part.kind !== 'init' || (part.method && containsNodeInSameFunction(getChildNodes(part.value), 'Super')));

  function writeObject({ type, properties }: acorn.ObjectExpression): GeneratedNode {
    const closures = properties.filter(isBoundToObject).map(({ value }) => value);
    return captureIterations(closures, passAsArgument => ({
      type,
      properties: properties.map(part => {
        const written = write(part);
        if (part.type === 'SpreadElement')
          return { ...written, argument: passAsArgument(written.argument as GeneratedNode) };
        const [key, value] = [written.key, written.value] as GeneratedNode[];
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
