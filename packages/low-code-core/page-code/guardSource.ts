import {
  type AnonymousClassDeclaration,
  type AnyNode,
  type CallExpression,
  type ClassDeclaration,
  type ClassExpression,
  type Expression,
  type ForInStatement,
  type ForOfStatement,
  type ForStatement,
  type FunctionExpression,
  type Identifier,
  type Literal,
  type MemberExpression,
  type MethodDefinition,
  type Pattern,
  type PrivateIdentifier,
  type Property,
  type PropertyDefinition,
  parse,
  type StaticBlock,
  type Super,
  type SwitchStatement,
  type TaggedTemplateExpression,
  type VariableDeclaration,
} from 'acorn';
import { generate } from 'astring';
import {
  arrow,
  assign,
  block,
  type Code,
  call,
  declaration,
  type Functional,
  isNode,
  list,
  literal,
  member,
  name,
  nothing,
  partsOf,
  quote,
  sequence,
  statement,
  textOf,
  uses,
} from './nodes';
import { findVariables, isGiven, type Variable } from './variables';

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
type Class = ClassDeclaration | AnonymousClassDeclaration | ClassExpression;

const refuse = (what: string): never => {
  throw new SyntaxError(`Page code can't use ${what}`);
};

const guard = (guardName: string, ...args: Code[]) => call(member(name(guardsName), name(guardName)), args);

const keepGoing = guard('keepGoing');

const isName = ({ type }: AnyNode) => type === 'Identifier';

/**
 * Writes a program anew, so that it works on what it is given and on nothing else: undeclared names throw, and each value
 * that it comes upon passes the guards. Engines and the parser may read one text apart, so they get none of it: all names
 * are given here, and texts and numbers are written from their values.
 */
export function guardSource(source: string, parameters: string[], isGlobal: (name: string) => boolean): GuardedSource {
  const program = parse(source, { ecmaVersion: 'latest', sourceType: 'script', allowReturnOutsideFunction: true });
  const params = parameters.map(parameter => ({ type: 'Identifier', name: parameter }));
  const whole = { type: 'FunctionExpression', params, body: { type: 'BlockStatement', body: program.body } };
  const variables = findVariables(whole as FunctionExpression, isGlobal);

  // Most plain texts of a page are a single word, such as a label, and are read at every drawing.
  const [first] = program.body;
  const begun = first?.type === 'VariableDeclaration' ? first.declarations[0].init : undefined;
  if (begun?.type === 'Identifier' && begun.name !== 'arguments' && !variables.of(begun)) {
    throw new ReferenceError(`${begun.name} is not defined`);
  }

  const freshName = () => name(variables.nameFor('given'));
  const place = ({ round, written }: Variable) => (round ? member(name(round), name(written)) : name(written));
  const ownName = (id: Identifier | null | undefined) => id && name(variables.ownName(id)?.written ?? '');

  /** Labels and private members. */
  const marks = new Map<string, string>();
  function writeMark({ type, name: given }: Identifier | PrivateIdentifier): Code {
    if (!marks.has(given)) marks.set(given, variables.nameFor(given));
    return { type, name: marks.get(given) };
  }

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

  function writeName(node: Identifier) {
    if (node.name === 'arguments') return guard('list', name(node.name));
    const variable = variables.of(node);
    if (!variable) return guard('missing', textOf(node.name));
    return variable.isParameter || variable.isUnguarded ? guard('value', place(variable)) : place(variable);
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
    if (key.type === 'PrivateIdentifier') return writeMark(key);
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

  function writePlace(target: Identifier) {
    const written = place(variables.of(target) ?? refuse('arguments as a variable'));
    return variables.isRefused(target) ? member(guard('constant', written), name('value')) : written;
  }

  /** What is declared, assigned or deleted. In a pattern it gets what no expression has guarded. */
  function writeTarget(target: AnyNode, isInPattern = false): Code {
    switch (target.type) {
      case 'Identifier':
        return writePlace(target);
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
        const taker = arrow([given], sequence(assign(writeTarget(target), given)));
        return member(guard('taker', taker), name('value'));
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

  /** The engine asks nobody when it takes something apart, so what a pattern gets is guarded first. */
  function take(target: AnyNode, source: Code): Code {
    if (isName(target)) return assign(writeTarget(target), source);
    return sequence(assign(writeTarget(target), guard('value', source)));
  }

  function writeDeclared({ kind, declarations }: VariableDeclaration) {
    if (kind.endsWith('using')) refuse(kind);
    return declarations.flatMap(({ id, init }) => {
      if (init) return take(id, writeNamed(init, id));
      return kind === 'var' ? [] : assign(writeTarget(id), nothing);
    });
  }

  /** A function that is called, with what it is called on. */
  function writeCalled(called: Expression | Super) {
    if (called.type === 'Super') return { type: called.type };
    if (called.type !== 'MemberExpression') {
      const written = write(called);
      // It isn't called on the record of a round.
      return written.type === 'MemberExpression' ? sequence(nothing, written) : written;
    }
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
    if (node.type === 'CallExpression') return stepTo(node.callee, node.optional, 'call', node.arguments.map(write));
    if (node.type !== 'MemberExpression') return guard('begin', write(node));
    if (node.object.type === 'Super') return guard('begin', write(node), { type: 'ThisExpression' });
    if (!isPrivate(node)) return stepTo(node.object, node.optional, 'to', [writeKey(node)]);
    const given = freshName();
    return stepTo(node.object, node.optional, 'by', [arrow([given], member(given, writeKey(node)))]);
  }

  function writeDeleted(deleted: Expression) {
    const last = deleted.type === 'ChainExpression' ? deleted.expression : undefined;
    if (last?.type !== 'MemberExpression') return writeTarget(deleted);
    return member(guard('end', writeStep(last.object)), writeKey(last), { computed: true, optional: true });
  }

  /** Functions that are declared can be used before. */
  const isDeclared = ({ type }: AnyNode) => type === 'FunctionDeclaration';
  const writeStatements = (statements: AnyNode[]) =>
    [...statements.filter(isDeclared), ...statements.filter(node => !isDeclared(node))].map(write);

  /** The record for the variables that functions keep from a round of a loop. */
  function begin(node: AnyNode) {
    const round = variables.scope(node)?.round;
    return round ? [statement(assign(name(round), literal('{}')))] : [];
  }

  /** Engines may have one variable for all rounds, so what is made in one takes its record along. */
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
      statement(keepGoing),
      ...before,
      ...writeStatements(statements),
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
      body: block(...writeBody(node, statements, ...taken.flatMap(({ before }) => before.map(statement)))),
    };
    // A phone's engine gives nothing for an async arrow function with other parameters than names.
    if (!node.async || node.type !== 'ArrowFunctionExpression' || params.every(isName)) return written;
    return { ...written, async: false, body: call(arrow([], written.body, { async: true }), []) };
  }

  /** Most parameters get their value when the function has begun, and could be stopped. */
  function takeParameter(node: Pattern): { param: Code; before: Code[] } {
    const variable = variables.of(node);
    if (variable && isGiven(variable)) return { param: place(variable), before: [] };
    const given = freshName();
    if (node.type === 'RestElement') {
      return { param: { type: node.type, argument: given }, before: [take(node.argument, guard('list', given))] };
    }
    if (node.type !== 'AssignmentPattern') return { param: given, before: [take(node, given)] };
    const test = { type: 'BinaryExpression', operator: '===', left: given, right: nothing };
    const consequent = writeNamed(node.right, node.left);
    const source = { type: 'ConditionalExpression', test, consequent, alternate: given };
    // It doesn't count for the function's length.
    return { param: { type: node.type, left: given, right: nothing }, before: [take(node.left, source)] };
  }

  /** The guards have to know a class before its own code runs, which could put something else into it. */
  function writeClass(node: Class, className = node.id?.name): Code {
    const own = (made: Code) => guard('ownClass', made, ...(className ? [textOf(className)] : []));
    const isRun = (part: AnyNode): part is StaticBlock | PropertyDefinition =>
      part.type === 'StaticBlock' || (part.type === 'PropertyDefinition' && part.static);
    const firstRun = node.body.body.find(isRun);

    const members = node.body.body.map(part => {
      const before = part === firstRun ? [own({ type: 'ThisExpression' })] : [];
      if (part.type === 'StaticBlock')
        return { type: part.type, body: writeBody(part, part.body, ...before.map(statement)) };
      if (part.type === 'MethodDefinition') return writeMethod(part);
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

  const writeOwn = (node: Functional, functionName = node.id?.name) =>
    guard('own', keep(node, writeFunction(node)), ...(functionName ? [textOf(functionName)] : []));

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

  function writeForEach(node: ForInStatement | ForOfStatement) {
    const { left } = node;
    const target = left.type === 'VariableDeclaration' ? left.declarations[0].id : left;
    const body = (...before: Code[]): [AnyNode, Code] => [
      node.body,
      block(statement(keepGoing), ...before, write(node.body)),
    ];
    if (isName(target) && !variables.of(target)?.round) {
      return rebuild(node, [left, writeTarget(target)], body());
    }
    const given = freshName();
    return rebuild(node, [left, declaration('const', [given])], body(...begin(node), statement(take(target, given))));
  }

  function writeFor(node: ForStatement) {
    const { init, update } = node;
    const round = variables.scope(node)?.round;
    const renew = (content: string) => (round ? [assign(name(round), literal(content))] : []);
    const begun = init?.type === 'VariableDeclaration' ? writeDeclared(init) : init ? [write(init)] : [];
    const before = [...renew('{}'), ...begun];
    const after = [...renew(`{ ...${round} }`), ...(update ? [write(update)] : [])];
    return {
      type: node.type,
      init: before.length ? sequence(...before) : null,
      test: node.test && write(node.test),
      update: after.length ? sequence(...after) : null,
      body: block(statement(keepGoing), write(node.body)),
    };
  }

  function writeSwitch(node: SwitchStatement) {
    const cases = node.cases.map(({ type, test, consequent }) => {
      return { type, test: test && write(test), consequent: consequent.filter(part => !isDeclared(part)).map(write) };
    });
    const functions = node.cases.flatMap(({ consequent }) => consequent.filter(isDeclared)).map(write);
    return block(...begin(node), ...functions, { type: node.type, discriminant: write(node.discriminant), cases });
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
        const declared = writeDeclared(node);
        return declared.length ? statement(sequence(...declared)) : { type: 'EmptyStatement' };
      }
      case 'FunctionDeclaration': {
        const id = node.id as Identifier;
        const after = variables.after(id);
        const made = assign(writeTarget(id), writeOwn(node));
        return statement(after ? assign(place(after), made) : made);
      }
      case 'FunctionExpression':
      case 'ArrowFunctionExpression':
        return writeOwn(node);
      case 'ClassExpression':
        return writeClass(node);
      case 'ClassDeclaration':
        return statement(assign(writeTarget(node.id as Identifier), writeClass(node)));
      case 'ObjectExpression':
        return keep(node, rebuild(node));
      case 'CatchClause': {
        const given = freshName();
        const before = node.param ? [...begin(node), statement(take(node.param, given))] : [];
        return { type: node.type, param: node.param && given, body: block(...before, write(node.body)) };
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
        const isMissing = argument.type === 'Identifier' && argument.name !== 'arguments' && !variables.of(argument);
        return operator === 'typeof' && isMissing ? textOf('undefined') : rebuild(node);
      }
      case 'BinaryExpression':
        if (node.operator === 'instanceof') return guard('isInstance', write(node.left), write(node.right));
        return rebuild(node);
      case 'PrivateIdentifier':
        return writeMark(node);
      case 'Property':
        return writeProperty(node as Property);

      // What repeats something.
      case 'ForInStatement':
      case 'ForOfStatement':
        return writeForEach(node);
      case 'ForStatement':
        return writeFor(node);
      case 'WhileStatement':
      case 'DoWhileStatement':
        return rebuild(node, [node.body, block(statement(keepGoing), write(node.body))]);

      case 'BlockStatement':
        return block(...begin(node), ...writeStatements(node.body));
      case 'SwitchStatement':
        return writeSwitch(node);
      case 'LabeledStatement':
      case 'BreakStatement':
      case 'ContinueStatement':
        return rebuild(node, ...(node.label ? [[node.label, writeMark(node.label)] as [AnyNode, Code]] : []));

      case 'ImportExpression':
        return refuse('import()');
      case 'WithStatement':
        return refuse('with');
      default:
        return rebuild(node);
    }
  }

  const code = generate(writeFunction(whole as FunctionExpression), { indent: '', lineEnd: '' });
  const { forgotten, globals } = variables;
  return {
    code: `${forgotten.length ? `var ${forgotten};` : ''}return ${code}`,
    names: [guardsName, ...globals.map(({ written }) => written)],
    globals: globals.map(global => global.name),
  };
}
