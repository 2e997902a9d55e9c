import {
  type AnonymousClassDeclaration,
  type AnonymousFunctionDeclaration,
  type AnyNode,
  type ArrowFunctionExpression,
  type CallExpression,
  type ClassDeclaration,
  type ClassExpression,
  type Expression,
  type FunctionDeclaration,
  type FunctionExpression,
  type Identifier,
  type Literal,
  type MemberExpression,
  type MethodDefinition,
  type Pattern,
  type Property,
  type PropertyDefinition,
  parse,
  type StaticBlock,
  type Super,
  type TaggedTemplateExpression,
} from 'acorn';
import { generate } from 'astring';
import { findVariables, isNode, namesIn, partsOf } from './variables';

export type GuardedSource = {
  /** The body of a function that makes the page code's own, which takes its parameters. */
  code: string;
  /** What that body takes: the guards, and then the globals. */
  names: string[];
  /** Undeclared names that the text reads. */
  globals: string[];
};

/** Names the guards in the guarded source. No name of page code is written like it. */
const guardsName = 'page$';

type Maybe = AnyNode | null | undefined;
type Code = { type: string } & Record<string, unknown>;
type Functional = FunctionDeclaration | AnonymousFunctionDeclaration | FunctionExpression | ArrowFunctionExpression;
type Class = ClassDeclaration | AnonymousClassDeclaration | ClassExpression;

const refuse = (what: string): never => {
  throw new SyntaxError(`Page code can't use ${what}`);
};

/** Whether `this` or `super` in some nodes is that of the function around them. */
const uses = (nodes: AnyNode[], ...names: AnyNode['type'][]): boolean =>
  nodes.some(
    node => names.includes(node.type) || (node.type !== 'FunctionExpression' && uses(partsOf(node), ...names)),
  );

/** Some engines end a line, and so a text, at these. */
const quote = (text: string) =>
  JSON.stringify(text)
    .replace(/\u2028/g, '\\u2028')
    .replace(/\u2029/g, '\\u2029');

const literal = (raw: string): Code => ({ type: 'Literal', raw });
const textOf = (value: unknown) => literal(quote(String(value)));
const nothing = literal('(void 0)');
const name = (written: string): Code => ({ type: 'Identifier', name: written });
const list = (elements: Code[]): Code => ({ type: 'ArrayExpression', elements });
const sequence = (...expressions: Code[]): Code => ({ type: 'SequenceExpression', expressions });
const statement = (expression: Code): Code => ({ type: 'ExpressionStatement', expression });
const block = (...body: Code[]): Code => ({ type: 'BlockStatement', body });
const call = (callee: Code, args: Code[]): Code => ({ type: 'CallExpression', callee, arguments: args });
const member = (object: Code, property: Code, more?: object): Code => ({
  type: 'MemberExpression',
  object,
  property,
  ...more,
});
const guard = (guardName: string, ...args: Code[]) => call(member(name(guardsName), name(guardName)), args);

const assign = (left: Code, right: Code): Code => ({ type: 'AssignmentExpression', operator: '=', left, right });
const declarator = (id: Code, init?: Code): Code => ({ type: 'VariableDeclarator', id, init });
const declaration = (kind: string, ...declarations: Code[]): Code => ({
  type: 'VariableDeclaration',
  kind,
  declarations,
});

const keepGoing = guard('keepGoing');

const isPattern = ({ type }: AnyNode) => type === 'ObjectPattern' || type === 'ArrayPattern';

/**
 * Writes a program anew, so that it works on what it is given and on nothing else: undeclared names throw, and each value
 * that it comes upon passes the guards. Engines and the parser may read one text apart, so they get none of it: all names
 * are given here, and texts and numbers are written from their values.
 */
export function guardSource(source: string, parameters: string[], isGlobal: (name: string) => boolean): GuardedSource {
  const program = parse(source, { ecmaVersion: 'latest', sourceType: 'script', allowReturnOutsideFunction: true });
  const variables = findVariables(program, parameters);
  if (variables.all.has('arguments')) refuse('arguments as a variable');
  // A name can be declared in one place and mean the global one in another.
  const globals = new Set([...variables.all].filter(isGlobal));
  const isKnown = (given: string) => given === 'arguments' || variables.all.has(given) || isGlobal(given);

  // Most plain texts of a page are a single word, such as a label, and are read at every drawing.
  const [first] = program.body;
  const begun = first?.type === 'VariableDeclaration' ? first.declarations[0].init : undefined;
  if (begun?.type === 'Identifier' && !isKnown(begun.name)) throw new ReferenceError(`${begun.name} is not defined`);

  const names = new Map([['arguments', 'arguments']]);
  function nameFor(given: string) {
    if (!names.has(given)) names.set(given, `$${given.replace(/\W/g, '')}_${names.size}`);
    return names.get(given) as string;
  }
  const rename = (node: Maybe | Identifier) => (node ? name(nameFor((node as Identifier).name)) : nothing);
  const freshName = () => name(nameFor(`given ${names.size}`));

  /** The same node of guarded parts, some of which are given. */
  function rebuild(node: AnyNode, ...given: [part: Maybe, code: Code][]): Code {
    const made = new Map(given);
    const writePart = (part: unknown) => (isNode(part) ? (made.get(part) ?? write(part)) : part);
    const code: Code = { type: node.type };
    for (const [field, part] of Object.entries(node)) {
      code[field] = Array.isArray(part) ? part.map(writePart) : writePart(part);
    }
    return code;
  }

  function writeName({ name: given }: Identifier) {
    if (!isKnown(given)) return guard('missing', textOf(given));
    if (given === 'arguments') return guard('list', name(given));
    if (isGlobal(given)) globals.add(given);
    const written = name(nameFor(given));
    return variables.unguarded.has(given) ? guard('value', written) : written;
  }

  function writeLiteral(node: Literal) {
    if (node.regex) return guard('regex', textOf(node.regex.pattern), textOf(node.regex.flags));
    if (typeof node.value === 'string') return textOf(node.value);
    if (typeof node.value === 'bigint') return literal(`${node.value}n`);
    return literal(node.value === Number.POSITIVE_INFINITY ? '(1 / 0)' : String(node.value));
  }

  /** The name of a member as a text, whatever it is. */
  function writeKey({ computed, ...node }: { computed: boolean; key?: AnyNode; property?: AnyNode }) {
    const key = (node.key ?? node.property) as AnyNode;
    if (key.type === 'PrivateIdentifier') return { type: key.type, name: nameFor(key.name) };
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

  const isPrivate = ({ property }: MemberExpression) => property.type === 'PrivateIdentifier';

  /** What is declared, assigned or deleted. In a pattern it gets what no expression has guarded. */
  function writeTarget(target: AnyNode, isInPattern = false): Code {
    switch (target.type) {
      case 'Identifier':
        return rename(target);
      case 'MemberExpression':
        // It would be written to the receiver, whatever that is.
        if (target.object.type === 'Super') refuse('super as a target');
        if (!isInPattern) return writeMember(target);
        if (isPrivate(target)) refuse('a private member in a pattern');
        return member(guard('place', write(target.object), writeKey(target)), name('value'));
      case 'ObjectPattern':
      case 'ArrayPattern': {
        if (!isInPattern) return rebuild(target, ...partsOf(target).map(asTarget));
        // Within the arrow function below they would be undeclared names.
        if (uses([target], 'AwaitExpression', 'YieldExpression'))
          refuse('await or yield in a pattern within another one');
        const given = freshName();
        const body = sequence(assign(writeTarget(target), given));
        return member(guard('taker', { type: 'ArrowFunctionExpression', params: [given], body }), name('value'));
      }
      case 'Property':
        return { ...rebuild(target, [target.key, writeKey(target)], asTarget(target.value)), shorthand: false };
      case 'AssignmentPattern':
        return rebuild(target, asTarget(target.left), [target.right, writeNamed(target.right, target.left)]);
      case 'RestElement':
        return rebuild(target, asTarget(target.argument));
      default:
        return write(target);
    }
  }
  const asTarget = (target: Maybe): [Maybe, Code] => [target, target ? writeTarget(target, true) : nothing];

  /** Declares names. The engine asks nobody when it takes something apart, so what a pattern gets is guarded first. */
  function take(target: Pattern, source: Code): Code[] {
    if (!isPattern(target)) return [declarator(rename(target), source)];
    return [
      ...namesIn(target).map(given => declarator(name(nameFor(given)))),
      declarator(freshName(), assign(writeTarget(target), guard('value', source))),
    ];
  }

  /** A function that is called, with what it is called on. */
  function writeCalled(called: Expression | Super) {
    if (called.type === 'Super') return { type: called.type };
    if (called.type !== 'MemberExpression') return write(called);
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
    if (node.type === 'MemberExpression' && !isPrivate(node) && node.object.type !== 'Super') {
      return stepTo(node.object, node.optional, 'to', [writeKey(node)]);
    }
    if (node.type === 'CallExpression') return stepTo(node.callee, node.optional, 'call', node.arguments.map(write));
    return guard('begin', write(node));
  }

  function writeDeleted(deleted: Expression) {
    const last = deleted.type === 'ChainExpression' ? deleted.expression : undefined;
    if (last?.type !== 'MemberExpression') return writeTarget(deleted);
    return member(guard('end', writeStep(last.object)), writeKey(last), { computed: true, optional: true });
  }

  /** Functions that are declared can be used before. The guards are told of them first, while their names stand for them. */
  const ownDeclared = (scope: AnyNode[]) =>
    scope.flatMap(node =>
      node.type === 'FunctionDeclaration' && node.id ? [guard('own', rename(node.id), textOf(node.id.name))] : [],
    );
  const writeStatement = (node: AnyNode) => (node.type === 'FunctionDeclaration' ? writeFunction(node) : write(node));
  const writeStatements = (statements: AnyNode[], ...before: Code[]) => [
    ...ownDeclared(statements).map(statement),
    ...before,
    ...statements.map(writeStatement),
  ];

  /**
   * Some engines make a function of a block before the block begins, and its name may be given to something else until
   * then. Where that could be unguarded, the function is made like any other value.
   */
  const isDoubtful = (node: AnyNode): node is FunctionDeclaration =>
    node.type === 'FunctionDeclaration' && variables.unguarded.has((node.id as Identifier).name);
  const writeDoubtful = (statements: AnyNode[]) =>
    statements.filter(isDoubtful).map(node => {
      const made = { ...writeFunction(node), type: 'FunctionExpression', id: null };
      return declaration('let', declarator(rename(node.id), guard('own', made, textOf(node.id.name))));
    });
  const writeBlock = (statements: AnyNode[]) =>
    block(...writeDoubtful(statements), ...writeStatements(statements.filter(node => !isDoubtful(node))));

  function writeBody(statements: AnyNode[], ...before: Code[]): Code {
    const isStrict = statements.some(node => node.type === 'ExpressionStatement' && node.directive === 'use strict');
    const directives = isStrict ? [statement(textOf('use strict'))] : [];
    return block(...directives, ...writeStatements(statements, statement(keepGoing), ...before));
  }

  function writeFunction(node: Functional): Code {
    const { body, params } = node;
    const last = params[params.length - 1];
    const rest = last?.type === 'RestElement' && last.argument.type === 'Identifier' ? last.argument : undefined;
    const before = rest ? [statement(guard('list', rename(rest)))] : [];
    const statements =
      body.type === 'BlockStatement' ? body.body : [{ type: 'ReturnStatement', argument: body } as AnyNode];
    if (!params.some(param => [param, ...partsOf(param)].some(isPattern) || namesIn(param).some(isRefilled))) {
      return rebuild(node, ...[node.id, ...params].map(asTarget), [body, writeBody(statements, ...before)]);
    }
    const taken = takeParameters(params);
    const written = rebuild(node, asTarget(node.id), [body, writeBody(statements, ...taken.declared, ...before)]);
    return { ...written, params: taken.params };
  }

  function takeParameters(nodes: Pattern[]) {
    const taken = nodes.map(takeParameter);
    const declarators = taken.flatMap(part => part.declarators);
    return {
      params: taken.map(({ param }) => param),
      declared: declarators.length ? [declaration('var', ...declarators)] : [],
    };
  }

  /** `arguments` follows what parameters become, and built-ins look into it without asking. */
  const isRefilled = (given: string) => variables.refilled.has(given);

  /** A parameter that gets its value in the function's body. Those after a pattern may refer to its names. */
  function takeParameter(node: Pattern): { param: Code; declarators: Code[] } {
    if (node.type === 'Identifier' && !isRefilled(node.name)) return { param: rename(node), declarators: [] };
    const given = freshName();
    if (node.type === 'RestElement') {
      return { param: { type: node.type, argument: given }, declarators: take(node.argument, given) };
    }
    if (node.type !== 'AssignmentPattern') return { param: given, declarators: take(node, given) };
    const test = { type: 'BinaryExpression', operator: '===', left: given, right: nothing };
    const consequent = writeNamed(node.right, node.left);
    const source = { type: 'ConditionalExpression', test, consequent, alternate: given };
    return { param: given, declarators: take(node.left, source) };
  }

  /** The guards have to know a class before its own code runs, which could put something else into it. */
  function writeClass(node: Class, className = node.id?.name): Code {
    const own = (made: Code) => guard('ownClass', made, ...(className ? [textOf(className)] : []));
    const isRun = (part: AnyNode): part is StaticBlock | PropertyDefinition =>
      part.type === 'StaticBlock' || (part.type === 'PropertyDefinition' && part.static);
    const firstRun = node.body.body.find(isRun);

    const members = node.body.body.map(part => {
      const before = part === firstRun ? [own({ type: 'ThisExpression' })] : [];
      if (part.type === 'StaticBlock') {
        return { type: part.type, body: [...before.map(statement), ...writeStatements(part.body)] };
      }
      if (part.type === 'MethodDefinition') return writeMethod(part);
      const value = part.value ? writeNamed(part.value, part) : nothing;
      return { ...rebuild(part, [part.key, writeKey(part)], [part.value, value]), value: sequence(...before, value) };
    });
    const written = rebuild(node, [node.id, rename(node.id)], [node.body, block(...members)]);
    return own({ ...written, type: 'ClassExpression' });
  }

  function writeMethod(node: MethodDefinition) {
    const isConstructor = node.kind === 'constructor';
    if (isConstructor && uses(node.value.params, 'Super', 'ThisExpression')) {
      refuse('this among the parameters of a constructor');
    }
    const key = isConstructor ? name('constructor') : writeKey(node);
    return rebuild(node, [node.key, key], [node.value, writeFunction(node.value)]);
  }

  const writeOwn = (node: Functional, functionName = node.id?.name) =>
    guard('own', writeFunction(node), ...(functionName ? [textOf(functionName)] : []));

  /** Functions and classes without a name of their own have that of what they are given to. */
  function writeNamed(node: AnyNode, target: AnyNode): Code {
    const key = 'computed' in target && 'key' in target && !target.computed ? target.key : target;
    const targetName = key.type === 'Identifier' ? key.name : undefined;
    if (node.type === 'FunctionExpression') return writeOwn(node, node.id?.name ?? targetName);
    if (node.type === 'ArrowFunctionExpression') return writeOwn(node, targetName);
    return node.type === 'ClassExpression' ? writeClass(node, node.id?.name ?? targetName) : write(node);
  }

  function writeProperty(node: Property) {
    const { key, value } = node;
    if (node.kind !== 'init') {
      // Over `super` in an accessor, or `this` in a constructor's parameters, a phone's engine crashes, and the app with it.
      if (uses(partsOf(value), 'Super')) refuse('super in the accessor of a record');
      return rebuild(node, [key, writeKey(node)], [value, writeFunction(value as FunctionExpression)]);
    }
    const isMethod = node.method && uses(partsOf(value), 'Super');
    const written = isMethod ? writeFunction(value as FunctionExpression) : writeNamed(value, node);
    // As a plain field this one would be the record's prototype.
    const computed = node.computed || ((node.shorthand || node.method) && (key as Identifier).name === '__proto__');
    return { ...rebuild(node, [key, writeKey(node)], [value, written]), method: isMethod, shorthand: false, computed };
  }

  function write(node: AnyNode): Code {
    switch (node.type) {
      case 'Identifier':
        return writeName(node);
      case 'Literal':
        return writeLiteral(node);
      case 'TemplateElement': {
        const quoted = quote(node.value.cooked ?? '').slice(1, -1);
        return { type: node.type, value: { raw: quoted.replace(/[`$]/g, '\\$&') } };
      }

      // What gives a value that may come from elsewhere.
      case 'MemberExpression':
        if (isPrivate(node)) return writeMember(node);
        if (node.object.type === 'Super') return guard('value', writeMember(node));
        return guard('get', write(node.object), writeKey(node));
      case 'ChainExpression':
        return guard('end', writeStep(node.expression));
      case 'CallExpression':
        return guard('value', writeCall(node));
      case 'TaggedTemplateExpression':
        return guard('value', writeTagged(node));
      case 'NewExpression':
      case 'AwaitExpression':
      case 'YieldExpression':
        return guard('value', rebuild(node));
      case 'ThisExpression':
        return guard('value', { type: node.type });
      case 'MetaProperty':
        return guard('value', { type: node.type, meta: name('new'), property: name('target') });

      // What declares or changes something.
      case 'VariableDeclaration': {
        const declared = node.declarations.flatMap(({ id, init }) => {
          return init ? take(id, writeNamed(init, id)) : [declarator(rename(id))];
        });
        return declaration(
          node.kind === 'const' && declared.some(({ init }) => !init) ? 'let' : node.kind,
          ...declared,
        );
      }
      case 'FunctionDeclaration':
        return writeBlock([node]);
      case 'FunctionExpression':
      case 'ArrowFunctionExpression':
        return writeOwn(node);
      case 'ClassExpression':
        return writeClass(node);
      case 'ClassDeclaration':
        return {
          type: 'VariableDeclaration',
          kind: 'let',
          declarations: [{ type: 'VariableDeclarator', id: rename(node.id), init: writeClass(node) }],
        };
      case 'CatchClause': {
        if (!node.param || !isPattern(node.param)) return rebuild(node, asTarget(node.param));
        const given = freshName();
        const taken = declaration('let', ...take(node.param, given));
        return { type: node.type, param: given, body: block(taken, write(node.body)) };
      }
      case 'AssignmentExpression': {
        const { left, right } = node;
        const assignment = rebuild(node, [left, writeTarget(left)], [right, writeNamed(right, left)]);
        // These may give what was there before. The parentheses keep a pattern apart from a function's body.
        return /[&|?]{2}/.test(node.operator) ? guard('value', assignment) : sequence(assignment);
      }
      case 'UpdateExpression':
        return rebuild(node, [node.argument, writeTarget(node.argument)]);
      case 'UnaryExpression': {
        const { operator, argument } = node;
        if (operator === 'delete') return rebuild(node, [argument, writeDeleted(argument)]);
        const isMissing = argument.type === 'Identifier' && !isKnown(argument.name);
        return operator === 'typeof' && isMissing ? textOf('undefined') : rebuild(node);
      }
      case 'BinaryExpression':
        if (node.operator === 'instanceof') return guard('isInstance', write(node.left), write(node.right));
        return rebuild(node);
      case 'PrivateIdentifier':
        return { type: node.type, name: nameFor(node.name) };
      case 'Property':
        return writeProperty(node as Property);

      // What repeats something.
      case 'ForInStatement':
      case 'ForOfStatement': {
        const { left } = node;
        const [target, kind] = left.type === 'VariableDeclaration' ? [left.declarations[0].id, left.kind] : [left];
        const body = (...before: Code[]) => block(statement(keepGoing), ...before, write(node.body));
        if (!isPattern(target)) {
          return rebuild(node, kind ? [left, write(left)] : asTarget(left), [node.body, body()]);
        }
        const given = freshName();
        const taken = kind
          ? declaration(kind === 'var' ? kind : 'let', ...take(target, given))
          : statement(sequence(assign(writeTarget(target), guard('value', given))));
        return rebuild(node, [left, declaration('const', declarator(given))], [node.body, body(taken)]);
      }
      case 'ForStatement':
      case 'WhileStatement':
      case 'DoWhileStatement':
        return rebuild(node, [node.body, block(statement(keepGoing), write(node.body))]);

      case 'BlockStatement':
        return writeBlock(node.body);
      case 'SwitchStatement': {
        const scope = node.cases.flatMap(({ consequent }) => consequent);
        const isSure = (part: AnyNode) => !isDoubtful(part);
        const cases = node.cases.map(({ type, test, consequent }) => {
          return { type, test: test && write(test), consequent: consequent.filter(isSure).map(writeStatement) };
        });
        // What the first test holds runs before all else of the scope. This one fits nothing.
        const first = {
          type: 'SwitchCase',
          test: sequence(...ownDeclared(scope.filter(isSure)), list([])),
          consequent: [],
        };
        const written = { type: node.type, discriminant: write(node.discriminant), cases: [first, ...cases] };
        return block(...writeDoubtful(scope), written);
      }
      case 'LabeledStatement':
      case 'BreakStatement':
      case 'ContinueStatement':
        return rebuild(node, [node.label, rename(node.label)]);

      case 'ImportExpression':
        return refuse('import()');
      case 'WithStatement':
        return refuse('with');
      default:
        return rebuild(node);
    }
  }

  const { params, declared: taken } = takeParameters(
    parameters.map(given => ({ type: 'Identifier', name: given }) as Identifier),
  );
  const body = writeBody(program.body, ...taken);
  const declared = [...variables.all].filter(given => !globals.has(given)).map(nameFor);
  const code = generate({ type: 'FunctionExpression', params, body } as Code, { indent: '', lineEnd: '' });
  return {
    code: `${declared.length ? `var ${declared};` : ''}return ${code}`,
    names: [guardsName, ...[...globals].map(nameFor)],
    globals: [...globals],
  };
}
