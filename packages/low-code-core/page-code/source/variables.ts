import type { AnyNode, Identifier } from 'acorn';
import { type FunctionNode, getChildNodes, getPatternIdentifiers, name as nameOf } from './nodes';

export type Variable = {
  /** Unique name in the generated code. */
  generatedName: string;
  isConstant?: boolean;
  /** Whether the variable keeps its value when an inner block declares a function with the same name. */
  isShielded: boolean;
  /**
   * Name of the object that contains the variable during one iteration of a loop. Set only if a closure uses the
   * variable.
   */
  iteration?: string;
};

type Scope = {
  outer?: Scope;
  variables: Map<string, Variable>;
  /** Whether a loop can enter this scope several times during one call of the function. */
  isInLoop?: boolean;
  iteration?: string;
  /**
   * Set only for functions and classes. Names of the objects that contain the loop variables used inside the closure.
   */
  capturedIterations?: Set<string>;
  /** Function scopes only: generated names to declare with `var` at the start of the function. */
  hoistedNames?: string[];
  /** Whether the function has its own `arguments`, as all but arrow functions do. */
  hasArguments?: boolean;
};

export type Variables = ReturnType<typeof analyzeVariableScopes>;

/**
 * Finds the scope of each variable and gives the variable a unique name. The generated code therefore doesn't depend on
 * how an engine implements block scopes. In Hermes, the phones' engine, all iterations of a loop share their variables,
 * so closures would see the values of the last iteration. Variables that a closure uses are therefore stored in an
 * object that is created for each iteration:
 *
 *     for (const row of rows) later(() => row.name)
 *
 * becomes (without the calls of guard functions)
 *
 *     for (const given of rows) {
 *       iteration = {};
 *       iteration.row = given;
 *       later((iteration => () => iteration.row.name)(iteration));
 *     }
 */
export function analyzeVariableScopes(program: FunctionNode, isGlobal: (name: string) => boolean) {
  const scopes = new Map<AnyNode, Scope>();
  const resolved = new Map<AnyNode, Variable>();
  const globalScope: Scope = { variables: new Map(), hoistedNames: [] };
  const references: [name: Identifier, scope: Scope][] = [];
  const blockFunctions: [name: Identifier, block: Scope][] = [];
  const assignedIdentifiers: Identifier[] = [];
  let count = 0;
  const createUniqueName = (given: string) => `$${given.replace(/\W/g, '')}_${++count}`;

  function createScope(node: AnyNode, outer: Scope, more?: Partial<Scope>) {
    const scope: Scope = { outer, variables: new Map(), isInLoop: outer.isInLoop, ...more };
    scopes.set(node, scope);
    return scope;
  }
  const createFunctionScope = (node: AnyNode, outer: Scope, hasArguments?: boolean) =>
    createScope(node, outer, { isInLoop: false, capturedIterations: new Set(), hoistedNames: [], hasArguments });
  const getFunctionScope = (scope: Scope): Scope =>
    scope.hoistedNames ? scope : getFunctionScope(scope.outer as Scope);
  const getArgumentsScope = (scope: Scope): Scope =>
    scope.hasArguments ? scope : getArgumentsScope(scope.outer as Scope);

  function declare(target: AnyNode | null | undefined, scope: Scope, facts?: Partial<Variable>) {
    for (const { name } of getPatternIdentifiers(target)) {
      if (!scope.variables.has(name))
        scope.variables.set(name, { generatedName: createUniqueName(name), isShielded: true, ...facts });
    }
  }

  /** Creates the scope of a function's or class's own name, which is visible only inside of it. */
  function createNameScope(id: Identifier | null | undefined, outer: Scope) {
    if (!id) return outer;
    const scope = createScope(id, outer, { isInLoop: false });
    declare(id, scope);
    return scope;
  }

  const addAssigned = (target: AnyNode) => assignedIdentifiers.push(...getPatternIdentifiers(target));

  type ChildNodes = (AnyNode | null | undefined)[];

  /**
   * Records the names that a syntax node declares, reads or assigns. Returns the child nodes to visit next, and their
   * scope.
   */
  function enterNode(node: AnyNode, scope: Scope): [parts: ChildNodes, inner: Scope] {
    switch (node.type) {
      case 'Identifier':
        references.push([node, scope]);
        return [[], scope];
      case 'VariableDeclaration':
        for (const { id } of node.declarations) {
          const isVar = node.kind === 'var';
          declare(id, isVar ? getFunctionScope(scope) : scope, {
            isShielded: !isVar,
            isConstant: node.kind === 'const',
          });
        }
        break;
      case 'AssignmentExpression':
        addAssigned(node.left);
        break;
      case 'UpdateExpression':
        addAssigned(node.argument);
        break;

      case 'FunctionDeclaration':
        return enterFunction(node, scope, node.id as Identifier);
      case 'FunctionExpression':
        return enterFunction(node, createNameScope(node.id, scope));
      case 'ArrowFunctionExpression':
        return enterFunction(node, scope);
      case 'ClassDeclaration':
      case 'ClassExpression':
        if (node.type === 'ClassDeclaration') {
          declare(node.id, scope);
          references.push([node.id as Identifier, scope]);
        }
        return [
          [node.superClass, node.body],
          createScope(node, createNameScope(node.id, scope), { capturedIterations: new Set() }),
        ];

      case 'CatchClause': {
        const inner = createScope(node, scope);
        declare(node.param, inner);
        return [[node.param, node.body], inner];
      }
      case 'ForInStatement':
      case 'ForOfStatement':
        addAssigned(node.left);
        return [getChildNodes(node), createScope(node, scope, { isInLoop: true })];
      case 'ForStatement':
      case 'WhileStatement':
      case 'DoWhileStatement':
        return [getChildNodes(node), createScope(node, scope, { isInLoop: true })];
      case 'BlockStatement':
        return [node.body, createScope(node, scope)];
      case 'SwitchStatement':
        visit(node.discriminant, scope);
        return [node.cases, createScope(node, scope)];
    }
    return [getChildNodes(node), scope];
  }

  function enterFunction(node: FunctionNode, scope: Scope, declared?: Identifier): [parts: ChildNodes, inner: Scope] {
    if (declared) {
      declare(declared, scope, { isShielded: !scope.hoistedNames });
      references.push([declared, scope]);
      if (!scope.hoistedNames) blockFunctions.push([declared, scope]);
    }
    const inner = createFunctionScope(node, scope, node.type !== 'ArrowFunctionExpression');
    for (const parameter of node.params) declare(parameter, inner);
    return [[...node.params, ...(node.body.type === 'BlockStatement' ? node.body.body : [node.body])], inner];
  }

  function visit(node: AnyNode, scope: Scope) {
    const [parts, inner] = enterNode(node, scope);
    for (const part of parts) if (part) visit(part, inner);
  }

  /** Finds the variable that a name refers to. Marks variables of a loop that are used inside a closure. */
  function resolve(name: string, from: Scope) {
    let closure: Scope | undefined;
    for (let scope: Scope | undefined = from; scope; scope = scope.outer) {
      const variable = scope.variables.get(name);
      if (variable && closure && scope.isInLoop) {
        scope.iteration ??= createUniqueName('iteration');
        variable.iteration = scope.iteration;
        closure.capturedIterations?.add(scope.iteration);
      }
      if (variable) return variable;
      if (scope.capturedIterations) closure = scope;
    }
    return undefined;
  }

  /**
   * In JavaScript's sloppy mode, a function declared in a block is also available after the block, through a second
   * variable in the enclosing function. Returns this variable, or undefined if its name is already taken there.
   */
  function resolveOuterCopy(name: Identifier, block: Scope) {
    let scope = block.outer as Scope;
    while (!scope.hoistedNames && !scope.variables.has(name.name)) scope = scope.outer as Scope;
    if (!scope.hoistedNames) return undefined;
    declare(name, scope, { isShielded: false });
    const variable = scope.variables.get(name.name);
    return variable?.isShielded ? undefined : variable;
  }

  visit(program, globalScope);
  const outerCopies = new Map(blockFunctions.map(([name, block]) => [name as AnyNode, resolveOuterCopy(name, block)]));

  const assignedNames = new Set(assignedIdentifiers.map(({ name }) => name));
  for (const [node, scope] of references) {
    const { name } = node;
    if (name === 'arguments') declare(node, getArgumentsScope(scope));
    // An undeclared name is a global that pages may use or, if the code assigns to it, a variable for this run only.
    else if (!resolve(name, scope) && (isGlobal(name) || assignedNames.has(name))) declare(node, globalScope);
    const variable = resolve(name, scope);
    if (variable) resolved.set(node, variable);
  }
  const constantAssignments = new Set<AnyNode>(assignedIdentifiers.filter(name => resolved.get(name)?.isConstant));

  for (const [node, scope] of scopes) {
    const { hoistedNames } = getFunctionScope(scope);
    const written = [...scope.variables.values()].flatMap(variable =>
      variable.iteration ? [] : variable.generatedName,
    );
    if (node.type !== 'Identifier') hoistedNames?.push(...written, ...(scope.iteration ? [scope.iteration] : []));
  }
  const global = [...globalScope.variables].filter(([name]) => isGlobal(name));
  const undeclared = [...globalScope.variables].filter(([name]) => !isGlobal(name));
  const createTemporaryName = () => nameOf(createUniqueName('given'));
  return {
    createUniqueName,
    createTemporaryName,
    resolve: (name: AnyNode) => resolved.get(name),
    /** Whether the identifier is a `const` to which the code tries to assign a value. This must throw an error. */
    isConstantAssignment: (name: AnyNode) => constantAssignments.has(name),
    /**
     * Returns the second variable of a function declared in a block, which makes the function available after the
     * block.
     */
    getOuterCopy: (name: AnyNode) => outerCopies.get(name),
    getOwnName: (name?: Identifier | null) => name && scopes.get(name)?.variables.get(name.name),
    getScope: (node: AnyNode) => scopes.get(node),
    globals: global.map(([name, { generatedName }]) => ({ name, generatedName })),
    undeclared: undeclared.map(([, { generatedName }]) => generatedName),
  };
}
