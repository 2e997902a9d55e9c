import type { AnyNode, Identifier } from 'acorn';
import { type Functional, name as nameOf, namesIn, partsOf } from './nodes';

export type Variable = {
  /** Its name in the guarded text, which nothing else has. */
  written: string;
  isConstant?: boolean;
  /** Whether a function of that name in a block leaves it alone. */
  isFixed: boolean;
  /** The record that holds it, when functions may use it after the round of a loop that it belongs to. */
  round?: string;
};

type Scope = {
  outer?: Scope;
  variables: Map<string, Variable>;
  /** Whether a loop begins it anew while one function runs. */
  isRepeated?: boolean;
  round?: string;
  /** For a function or the like: the rounds whose variables are used in it. */
  kept?: Set<string>;
  /** For what is declared by `var`: the names to begin with. */
  declared?: string[];
  /** Whether it has `arguments` of its own. */
  isCalled?: boolean;
};

export type Variables = ReturnType<typeof findVariables>;

/**
 * Gives each variable of a program a name of its own, so that nothing depends on what an engine makes of blocks. On a phone
 * all rounds of a loop share their variables, so those that functions use later lie in a record, made anew for each round:
 *
 *     for (const row of rows) later(() => row.name)
 *
 * becomes, without its guards,
 *
 *     for (const given of rows) {
 *       round = {};
 *       round.row = given;
 *       later((round => () => round.row.name)(round));
 *     }
 */
export function findVariables(program: Functional, isGlobal: (name: string) => boolean) {
  const scopes = new Map<AnyNode, Scope>();
  const found = new Map<AnyNode, Variable>();
  const outermost: Scope = { variables: new Map(), declared: [] };
  const names: [name: Identifier, scope: Scope][] = [];
  const functionsOfBlocks: [name: Identifier, block: Scope][] = [];
  const assigned: Identifier[] = [];
  let count = 0;
  const nameFor = (given: string) => `$${given.replace(/\W/g, '')}_${++count}`;

  function enter(node: AnyNode, outer: Scope, more?: Partial<Scope>) {
    const scope: Scope = { outer, variables: new Map(), isRepeated: outer.isRepeated, ...more };
    scopes.set(node, scope);
    return scope;
  }
  const enterFunction = (node: AnyNode, outer: Scope, isCalled?: boolean) =>
    enter(node, outer, { isRepeated: false, kept: new Set(), declared: [], isCalled });
  const functionAround = (scope: Scope): Scope => (scope.declared ? scope : functionAround(scope.outer as Scope));
  const calledAround = (scope: Scope): Scope => (scope.isCalled ? scope : calledAround(scope.outer as Scope));

  function declare(target: AnyNode | null | undefined, scope: Scope, facts?: Partial<Variable>) {
    for (const { name } of namesIn(target)) {
      if (!scope.variables.has(name)) scope.variables.set(name, { written: nameFor(name), isFixed: true, ...facts });
    }
  }

  /** What functions and classes call themselves. */
  function enterName(id: Identifier | null | undefined, outer: Scope) {
    if (!id) return outer;
    const scope = enter(id, outer, { isRepeated: false });
    declare(id, scope);
    return scope;
  }

  const assign = (target: AnyNode) => assigned.push(...namesIn(target));

  type Parts = (AnyNode | null | undefined)[];

  /** What is to be looked at next, and the scope that it is in. */
  function look(node: AnyNode, scope: Scope): [parts: Parts, inner: Scope] {
    switch (node.type) {
      case 'Identifier':
        names.push([node, scope]);
        return [[], scope];
      case 'VariableDeclaration':
        for (const { id } of node.declarations) {
          const isVar = node.kind === 'var';
          declare(id, isVar ? functionAround(scope) : scope, { isFixed: !isVar, isConstant: node.kind === 'const' });
        }
        break;
      case 'AssignmentExpression':
        assign(node.left);
        break;
      case 'UpdateExpression':
        assign(node.argument);
        break;

      case 'FunctionDeclaration':
        return lookInFunction(node, scope, node.id as Identifier);
      case 'FunctionExpression':
        return lookInFunction(node, enterName(node.id, scope));
      case 'ArrowFunctionExpression':
        return lookInFunction(node, scope);
      case 'ClassDeclaration':
      case 'ClassExpression':
        if (node.type === 'ClassDeclaration') {
          declare(node.id, scope);
          names.push([node.id as Identifier, scope]);
        }
        return [[node.superClass, node.body], enter(node, enterName(node.id, scope), { kept: new Set() })];

      case 'CatchClause': {
        const inner = enter(node, scope);
        declare(node.param, inner);
        return [[node.param, node.body], inner];
      }
      case 'ForInStatement':
      case 'ForOfStatement':
        assign(node.left);
        return [partsOf(node), enter(node, scope, { isRepeated: true })];
      case 'ForStatement':
      case 'WhileStatement':
      case 'DoWhileStatement':
        return [partsOf(node), enter(node, scope, { isRepeated: true })];
      case 'BlockStatement':
        return [node.body, enter(node, scope)];
      case 'SwitchStatement':
        visit(node.discriminant, scope);
        return [node.cases, enter(node, scope)];
    }
    return [partsOf(node), scope];
  }

  function lookInFunction(node: Functional, scope: Scope, declared?: Identifier): [parts: Parts, inner: Scope] {
    if (declared) {
      declare(declared, scope, { isFixed: !scope.declared });
      names.push([declared, scope]);
      if (!scope.declared) functionsOfBlocks.push([declared, scope]);
    }
    const inner = enterFunction(node, scope, node.type !== 'ArrowFunctionExpression');
    for (const parameter of node.params) declare(parameter, inner);
    return [[...node.params, ...(node.body.type === 'BlockStatement' ? node.body.body : [node.body])], inner];
  }

  function visit(node: AnyNode, scope: Scope) {
    const [parts, inner] = look(node, scope);
    for (const part of parts) if (part) visit(part, inner);
  }

  /** Functions that keep a variable of a loop's round hold on to the record of that round. */
  function find(name: string, from: Scope) {
    let maker: Scope | undefined;
    for (let scope: Scope | undefined = from; scope; scope = scope.outer) {
      const variable = scope.variables.get(name);
      if (variable && maker && scope.isRepeated) {
        scope.round ??= nameFor('round');
        variable.round = scope.round;
        maker.kept?.add(scope.round);
      }
      if (variable) return variable;
      if (scope.kept) maker = scope;
    }
    return undefined;
  }

  /** The same function after its block, unless its name means something else there. */
  function findAfter(name: Identifier, block: Scope) {
    let scope = block.outer as Scope;
    while (!scope.declared && !scope.variables.has(name.name)) scope = scope.outer as Scope;
    if (!scope.declared) return undefined;
    declare(name, scope, { isFixed: false });
    const variable = scope.variables.get(name.name);
    return variable?.isFixed ? undefined : variable;
  }

  visit(program, outermost);
  const after = new Map(functionsOfBlocks.map(([name, block]) => [name as AnyNode, findAfter(name, block)]));

  const assignedNames = new Set(assigned.map(({ name }) => name));
  for (const [node, scope] of names) {
    const { name } = node;
    if (name === 'arguments') declare(node, calledAround(scope));
    // What nothing declares is the page's global, or forgotten when the text ends.
    else if (!find(name, scope) && (isGlobal(name) || assignedNames.has(name))) declare(node, outermost);
    const variable = find(name, scope);
    if (variable) found.set(node, variable);
  }
  const refused = new Set<AnyNode>(assigned.filter(name => found.get(name)?.isConstant));

  for (const [node, scope] of scopes) {
    const { declared } = functionAround(scope);
    const written = [...scope.variables.values()].flatMap(variable => (variable.round ? [] : variable.written));
    if (node.type !== 'Identifier') declared?.push(...written, ...(scope.round ? [scope.round] : []));
  }
  const global = [...outermost.variables].filter(([name]) => isGlobal(name));
  const forgotten = [...outermost.variables].filter(([name]) => !isGlobal(name));
  const freshName = () => nameOf(nameFor('given'));
  return {
    nameFor,
    freshName,
    of: (name: AnyNode) => found.get(name),
    /** Whether this is an assignment that a constant refuses. */
    isRefused: (name: AnyNode) => refused.has(name),
    /** What a function that a block declares is called after it. */
    after: (name: AnyNode) => after.get(name),
    ownName: (name?: Identifier | null) => name && scopes.get(name)?.variables.get(name.name),
    scope: (node: AnyNode) => scopes.get(node),
    globals: global.map(([name, { written }]) => ({ name, written })),
    forgotten: forgotten.map(([, { written }]) => written),
  };
}
