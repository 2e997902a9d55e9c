import {
  type AnyNode,
  type CallExpression,
  type Expression,
  type Identifier,
  type MemberExpression,
  parse,
  type Super,
  type TaggedTemplateExpression,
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

const refuse = (what: string): never => {
  throw new SyntaxError(`Page code can't use ${what}`);
};

// The blank keeps a call apart from a keyword before it, the inner parentheses keep a sequence together.
const guard = (name: string, ...args: string[]) => ` ${guardsName}.${name}(${args.map(arg => `(${arg})`)})`;

/** Engines disagree on what begins a comment, so none is left for them to find. */
function parseWithoutComments(source: string) {
  let text = source;
  const program = parse(source, {
    ecmaVersion: 'latest',
    sourceType: 'script',
    allowReturnOutsideFunction: true,
    onToken: token => 'value' in token && token.value === guardsName && refuse(guardsName),
    onComment: (_isBlock, _text, start, end) => {
      text = text.slice(0, start) + text.slice(start, end).replace(/[^\n\r\u2028\u2029]/g, ' ') + text.slice(end);
    },
  });
  return { program, text };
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

  /** The text of a node in which some of its parts read otherwise. */
  function fill(node: AnyNode, parts: AnyNode[], writePart: (part: AnyNode) => string = write) {
    let filled = '';
    let position = node.start;
    for (const part of [...parts].sort((one, other) => one.start - other.start)) {
      filled += text.slice(position, part.start) + writePart(part);
      position = part.end;
    }
    return filled + text.slice(position, node.end);
  }

  function checkName(name: string) {
    return name === 'eval' ? refuse(name) : name;
  }

  function writeName({ name }: Identifier) {
    checkName(name);
    if (name === 'arguments') return name;
    if (variables.all.has(name)) return variables.unguarded.has(name) ? guard('value', name) : name;
    if (!isGlobal(name)) return ` ${guardsName}.missing(${JSON.stringify(name)})`;
    globals.add(name);
    return name;
  }

  const isKnown = (name: string) => variables.all.has(name) || isGlobal(name) || name === 'arguments';

  const writeKey = ({ property, computed }: MemberExpression) =>
    computed ? `(${write(property)})` : JSON.stringify((property as Identifier).name);

  /** Whether the member can only be read as it is written. */
  const isOwnSyntax = ({ object, property }: MemberExpression) =>
    object.type === 'Super' || property.type === 'PrivateIdentifier';

  const memberParts = ({ object, property, computed }: MemberExpression) => (computed ? [object, property] : [object]);

  /** What is declared, assigned or deleted. A pattern's members get what no expression has guarded. */
  function writeTarget(target: AnyNode, isInPattern = false): string {
    const writeInner = (part: AnyNode) => writeTarget(part, true);
    switch (target.type) {
      case 'Identifier':
        return checkName(target.name);
      case 'MemberExpression':
        // It would be written to the receiver, whatever that is.
        if (target.object.type === 'Super') refuse('super as a target');
        if (!isInPattern || isOwnSyntax(target)) return fill(target, memberParts(target));
        return `${guard('place', write(target.object), writeKey(target))}.value`;
      case 'ObjectPattern':
      case 'ArrayPattern':
        return fill(target, partsOf(target), writeInner);
      case 'Property':
        if (target.shorthand) return writeInner(target.value);
        return fill(target, target.computed ? [target.key, target.value] : [target.value], part =>
          part === target.key ? write(part) : writeInner(part),
        );
      case 'AssignmentPattern':
        return fill(target, [target.left, target.right], part =>
          part === target.left ? writeInner(part) : write(part),
        );
      case 'RestElement':
        return fill(target, [target.argument], writeInner);
      default:
        return write(target);
    }
  }

  const fillWithTargets = (node: AnyNode, targets: unknown[]) =>
    fill(node, partsOf(node), part => (targets.includes(part) ? writeTarget(part, true) : write(part)));

  /** What is called, with the object that it is called on. */
  function writeCalled(called: Expression | Super) {
    if (called.type !== 'MemberExpression' || called.property.type === 'PrivateIdentifier') return write(called);
    if (called.object.type === 'Super') return guard('bind', write(called), guard('value', 'this'));
    return guard('method', write(called.object), writeKey(called));
  }

  function writeDeleted(deleted: AnyNode) {
    if (deleted.type !== 'ChainExpression' || deleted.expression.type !== 'MemberExpression')
      return writeTarget(deleted);
    return `${guard('end', writeStep(deleted.expression.object))}?.[${writeKey(deleted.expression)}]`;
  }

  const writeCall = (node: CallExpression | TaggedTemplateExpression, called: Expression | Super) =>
    guard(
      'value',
      fill(node, partsOf(node), part => (part === called ? writeCalled(called) : write(part))),
    );

  /** The steps of a chain with `?.`, which the engine leaves where there is nothing to go on from. */
  function writeStep(node: Expression | Super): string {
    const writeBefore = (before: Expression | Super, isOptional?: boolean) =>
      isOptional ? `(${writeStep(before)}.some)?` : writeStep(before);

    if (node.type === 'MemberExpression' && !isOwnSyntax(node)) {
      return `${writeBefore(node.object, node.optional)}.to(${writeKey(node)})`;
    }
    if (node.type === 'CallExpression') {
      const args = node.arguments.map(arg => (arg.type === 'SpreadElement' ? write(arg) : `(${write(arg)})`));
      return `${writeBefore(node.callee, node.optional)}.call(${args})`;
    }
    return guard('begin', write(node));
  }

  function write(node: AnyNode): string {
    switch (node.type) {
      case 'Identifier':
        return writeName(node);
      case 'ThisExpression':
        return guard('value', 'this');
      case 'MemberExpression':
        if (isOwnSyntax(node)) return guard('value', fill(node, memberParts(node)));
        return guard('get', write(node.object), writeKey(node));
      case 'ChainExpression':
        return guard('end', writeStep(node.expression));
      case 'CallExpression':
        return writeCall(node, node.callee);
      case 'TaggedTemplateExpression':
        return writeCall(node, node.tag);
      case 'NewExpression':
        return guard(
          'value',
          fill(node, [node.callee, ...node.arguments], part =>
            part === node.callee ? `(${write(part)})` : write(part),
          ),
        );
      case 'AwaitExpression':
      case 'YieldExpression':
        return guard('value', fill(node, partsOf(node)));
      case 'MetaProperty':
        return guard('value', text.slice(node.start, node.end));
      case 'BinaryExpression':
        if (node.operator !== 'instanceof') return fill(node, partsOf(node));
        return guard('isInstance', write(node.left), write(node.right));
      case 'AssignmentExpression': {
        const assignment = fill(node, [node.left, node.right], part =>
          part === node.left ? writeTarget(part) : write(part),
        );
        return node.operator === '=' ? assignment : guard('value', assignment);
      }
      case 'UpdateExpression':
        return fill(node, [node.argument], part => writeTarget(part));
      case 'UnaryExpression':
        return fill(node, [node.argument], part => {
          if (node.operator === 'delete') return writeDeleted(part);
          return node.operator === 'typeof' && part.type === 'Identifier' && !isKnown(part.name)
            ? 'void 0'
            : write(part);
        });
      case 'VariableDeclarator':
        return fillWithTargets(node, [node.id]);
      case 'FunctionDeclaration':
      case 'FunctionExpression':
      case 'ArrowFunctionExpression':
        return fillWithTargets(node, [node.id, ...node.params]);
      case 'CatchClause':
        return fillWithTargets(node, [node.param]);
      case 'ForInStatement':
      case 'ForOfStatement':
        return fillWithTargets(node, node.left.type === 'VariableDeclaration' ? [] : [node.left]);
      case 'ClassDeclaration':
      case 'ClassExpression':
        return fill(node, node.superClass ? [node.superClass, node.body] : [node.body]);
      case 'MethodDefinition':
      case 'PropertyDefinition':
      case 'Property':
        if (node.type === 'Property' && node.shorthand)
          return `${text.slice(node.key.start, node.key.end)}:${write(node.value)}`;
        return fill(node, [...(node.computed ? [node.key] : []), ...(node.value ? [node.value] : [])]);
      case 'LabeledStatement':
        return fill(node, [node.body]);
      case 'BreakStatement':
      case 'ContinueStatement':
        return text.slice(node.start, node.end);
      case 'ImportExpression':
        return refuse('import()');
      case 'WithStatement':
        return refuse('with');
      default:
        return fill(node, partsOf(node));
    }
  }

  return { code: write(program), locals: [...variables.all], globals: [...globals] };
}
