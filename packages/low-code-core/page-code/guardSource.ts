import {
  type AnyNode,
  type Comment,
  type Expression,
  type Identifier,
  type MemberExpression,
  parse,
  type Super,
} from 'acorn';
import { findVariables, partsOf } from './variables';

export type GuardedSource = {
  code: string;
  /** Names that the text declares or assigns somewhere; none of them may reach a variable outside of it. */
  locals: string[];
  /** Undeclared names that the text reads. */
  globals: string[];
};

/** Names the guards in the guarded source. Page code can't use it. */
export const guardsName = 'page$';

type Maybe = AnyNode | null | undefined;
type Written = [node: Maybe, text: string];

const refuse = (what: string): never => {
  throw new SyntaxError(`Page code can't use ${what}`);
};

/** Whether `this` or `super` in some nodes is that of the function around them. */
const uses = (nodes: AnyNode[], ...names: AnyNode['type'][]): boolean =>
  nodes.some(
    node => names.includes(node.type) || (node.type !== 'FunctionExpression' && uses(partsOf(node), ...names)),
  );

// The blank keeps a call apart from a keyword before it, the inner parentheses keep a sequence together.
const guard = (name: string, ...args: string[]) => ` ${guardsName}.${name}(${args.map(arg => `(${arg})`)})`;

/** Engines disagree on what begins a comment, so none is left for them to find. */
function parseWithoutComments(source: string) {
  const comments: Comment[] = [];
  const program = parse(source, {
    ecmaVersion: 'latest',
    sourceType: 'script',
    allowReturnOutsideFunction: true,
    onComment: comments,
    onToken: token => 'value' in token && token.value === guardsName && refuse(guardsName),
  });
  let text = '';
  for (const { start, end } of comments) {
    text += source.slice(text.length, start) + source.slice(start, end).replace(/[^\n\r\u2028\u2029]/g, ' ');
  }
  return { program, text: text + source.slice(text.length) };
}

/**
 * Rewrites a program so that it works on what it is given and on nothing else: undeclared names throw, and each value
 * that it comes upon passes the guards.
 */
export function guardSource(source: string, parameters: string[], isGlobal: (name: string) => boolean): GuardedSource {
  const { program, text } = parseWithoutComments(source);
  const variables = findVariables(program, parameters);
  // A name can be declared in one place and mean the global one in another.
  const globals = new Set([...variables.all].filter(isGlobal));

  const textOf = ({ start, end }: AnyNode) => text.slice(start, end);

  /** The text of a node with its parts guarded, some of which are given. */
  function fill(node: AnyNode, ...given: Written[]) {
    const texts = new Map(given);
    let filled = '';
    let position = node.start;
    for (const part of partsOf(node).sort((one, other) => one.start - other.start)) {
      filled += text.slice(position, part.start) + (texts.get(part) ?? write(part));
      position = part.end;
    }
    return filled + text.slice(position, node.end);
  }

  /** For names of members and labels, which aren't those of variables. */
  const asWritten = (name: Maybe): Written => [name, name ? textOf(name) : ''];
  const asTarget = (target: Maybe): Written => [target, target ? writeTarget(target, true) : ''];
  const asKey = (key: AnyNode, isComputed: boolean): Written => (isComputed ? [key, write(key)] : asWritten(key));

  const checkName = (name: string) => (name === 'eval' ? refuse(name) : name);

  const isKnown = (name: string) => name === 'arguments' || variables.all.has(name) || isGlobal(name);

  function writeName({ name }: Identifier) {
    checkName(name);
    if (!isKnown(name)) return ` ${guardsName}.missing(${JSON.stringify(name)})`;
    if (isGlobal(name)) globals.add(name);
    return variables.unguarded.has(name) ? guard('value', name) : name;
  }

  const nameOf = ({ property, computed }: MemberExpression) =>
    computed ? `(${write(property)})` : JSON.stringify((property as Identifier).name);

  /** Whether a function of the guards can't stand in the member's place. */
  const isInClass = ({ object, property }: MemberExpression) =>
    object.type === 'Super' || property.type === 'PrivateIdentifier';

  /** What is declared, assigned or deleted. In a pattern it gets what no expression has guarded. */
  function writeTarget(target: AnyNode, isInPattern = false): string {
    switch (target.type) {
      case 'Identifier':
        return checkName(target.name);
      case 'MemberExpression':
        // It would be written to the receiver, whatever that is.
        if (target.object.type === 'Super') refuse('super as a target');
        if (isInPattern && !isInClass(target)) return `${guard('place', write(target.object), nameOf(target))}.value`;
        return fill(target, asKey(target.property, target.computed));
      case 'ObjectPattern':
      case 'ArrayPattern':
        return fill(target, ...partsOf(target).map(asTarget));
      case 'Property':
        if (target.shorthand) return writeTarget(target.value, true);
        return fill(target, asKey(target.key, target.computed), asTarget(target.value));
      case 'AssignmentPattern':
        return fill(target, asTarget(target.left));
      case 'RestElement':
        return fill(target, asTarget(target.argument));
      default:
        return write(target);
    }
  }

  /** A function that is called, with what it is called on. */
  function writeCalled(called: Expression | Super) {
    if (called.type !== 'MemberExpression' || called.property.type === 'PrivateIdentifier') return write(called);
    if (called.object.type === 'Super') return guard('bind', write(called), guard('value', 'this'));
    return guard('method', write(called.object), nameOf(called));
  }

  /** A chain with `?.` in steps, of which the engine leaves out the rest where there is nothing to go on from. */
  function writeStep(node: Expression | Super): string {
    const writeBefore = (before: Expression | Super, isOptional?: boolean) =>
      isOptional ? `(${writeStep(before)}.some)?` : writeStep(before);

    if (node.type === 'MemberExpression' && !isInClass(node)) {
      return `${writeBefore(node.object, node.optional)}.to(${nameOf(node)})`;
    }
    if (node.type === 'CallExpression') {
      const args = node.arguments.map(arg => (arg.type === 'SpreadElement' ? write(arg) : `(${write(arg)})`));
      return `${writeBefore(node.callee, node.optional)}.call(${args})`;
    }
    return guard('begin', write(node));
  }

  function writeDeleted(deleted: Expression) {
    const last = deleted.type === 'ChainExpression' ? deleted.expression : undefined;
    if (last?.type !== 'MemberExpression') return writeTarget(deleted);
    return `${guard('end', writeStep(last.object))}?.[${nameOf(last)}]`;
  }

  function write(node: AnyNode): string {
    switch (node.type) {
      case 'Identifier':
        return writeName(node);

      // What gives a value that may come from elsewhere.
      case 'MemberExpression':
        if (isInClass(node)) return guard('value', fill(node, asKey(node.property, node.computed)));
        return guard('get', write(node.object), nameOf(node));
      case 'ChainExpression':
        return guard('end', writeStep(node.expression));
      case 'CallExpression':
        return guard('value', fill(node, [node.callee, writeCalled(node.callee)]));
      case 'TaggedTemplateExpression':
        return guard('value', fill(node, [node.tag, writeCalled(node.tag)]));
      case 'NewExpression':
        return guard('value', fill(node, [node.callee, `(${write(node.callee)})`]));
      case 'AwaitExpression':
      case 'YieldExpression':
        return guard('value', fill(node));
      case 'ThisExpression':
      case 'MetaProperty':
        return guard('value', textOf(node));

      // What declares or changes something.
      case 'VariableDeclarator':
        return fill(node, asTarget(node.id));
      case 'FunctionDeclaration':
      case 'FunctionExpression':
      case 'ArrowFunctionExpression':
        return fill(node, ...[node.id, ...node.params].map(asTarget));
      case 'CatchClause':
        return fill(node, asTarget(node.param));
      case 'ForInStatement':
      case 'ForOfStatement':
        return node.left.type === 'VariableDeclaration' ? fill(node) : fill(node, asTarget(node.left));
      case 'AssignmentExpression': {
        const assignment = fill(node, [node.left, writeTarget(node.left)]);
        // Others may give what was there before.
        return node.operator === '=' ? assignment : guard('value', assignment);
      }
      case 'UpdateExpression':
        return fill(node, [node.argument, writeTarget(node.argument)]);
      case 'UnaryExpression': {
        const { operator, argument } = node;
        if (operator === 'delete') return fill(node, [argument, writeDeleted(argument)]);
        const isMissing = argument.type === 'Identifier' && !isKnown(argument.name);
        return operator === 'typeof' && isMissing ? fill(node, [argument, 'void 0']) : fill(node);
      }
      case 'BinaryExpression':
        return node.operator === 'instanceof' ? guard('isInstance', write(node.left), write(node.right)) : fill(node);

      // What has names that aren't those of variables.
      case 'ClassDeclaration':
      case 'ClassExpression':
        return fill(node, asWritten(node.id));
      // Over `super` in an accessor, or `this` in a constructor's parameters, a phone's engine crashes, and the app with it.
      case 'Property':
        if (node.shorthand) return `${textOf(node.key)}:${write(node.value)}`;
        if (node.kind !== 'init' && uses(partsOf(node.value), 'Super')) refuse('super in the accessor of a record');
        return fill(node, asKey(node.key, node.computed));
      case 'MethodDefinition':
        if (node.kind === 'constructor' && uses(node.value.params, 'Super', 'ThisExpression')) {
          refuse('this among the parameters of a constructor');
        }
        return fill(node, asKey(node.key, node.computed));
      case 'PropertyDefinition':
        return fill(node, asKey(node.key, node.computed));
      case 'LabeledStatement':
      case 'BreakStatement':
      case 'ContinueStatement':
        return fill(node, asWritten(node.label));

      case 'ImportExpression':
        return refuse('import()');
      case 'WithStatement':
        return refuse('with');
      default:
        return fill(node);
    }
  }

  return { code: write(program), locals: [...variables.all], globals: [...globals] };
}
