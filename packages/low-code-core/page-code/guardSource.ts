import { type AnyNode, type Expression, type MemberExpression, type Pattern, parse } from 'acorn';
import { hidesValues } from './guards';

type Place = { start: number; end: number };
type Reference = Place & { name: string; as: 'value' | 'shorthand' | 'typeof' };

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

/** Collects changes of a text by position. Of two that begin or end at one place, the one made first lies outside. */
class Edits {
  private readonly openings = new Map<number, string>();
  private readonly closings = new Map<number, string>();
  private readonly replacements = new Map<number, { end: number; text: string }>();

  constructor(private readonly source: string) {}

  wrap({ start, end }: Place, opening: string, closing: string) {
    this.openings.set(start, (this.openings.get(start) ?? '') + opening);
    this.closings.set(end, closing + (this.closings.get(end) ?? ''));
  }

  replace({ start, end }: Place, text: string) {
    this.replacements.set(start, { end, text });
  }

  apply() {
    const places = [...this.openings.keys(), ...this.closings.keys(), ...this.replacements.keys()];
    let result = '';
    let position = 0;
    for (const place of [...new Set(places)].sort((one, other) => one - other)) {
      if (place < position) continue;
      result += this.source.slice(position, place);
      result += (this.closings.get(place) ?? '') + (this.openings.get(place) ?? '');
      const replacement = this.replacements.get(place);
      result += replacement?.text ?? '';
      position = replacement?.end ?? place;
    }
    return result + this.source.slice(position);
  }
}

/**
 * Rewrites a program so that it works on what it is given and on nothing else: undeclared names throw, `this` is never
 * the global object, and properties that lead to shared prototypes and makers of functions pass the guards.
 */
export function guardSource(source: string, parameters: string[], isGlobal: (name: string) => boolean): GuardedSource {
  const edits = new Edits(source);
  const declared = new Set(parameters);
  const references: Reference[] = [];

  // Engines disagree on what begins a comment, so none is left for them to find.
  const program = parse(source, {
    ecmaVersion: 'latest',
    sourceType: 'script',
    allowReturnOutsideFunction: true,
    onComment: (_isBlock, text, start, end) =>
      edits.replace({ start, end }, /[\n\r\u2028\u2029]/.test(text) ? '\n' : ' '),
  });

  // The blank keeps the guard apart from a keyword, the second parentheses keep a sequence together.
  const guard = (node: Place, name: string) => edits.wrap(node, ` ${guardsName}.${name}((`, '))');

  const checkName = (name: string) => (name === 'eval' || name === guardsName ? refuse(name) : name);

  function refer({ name, start, end }: Place & { name: string }, as: Reference['as']) {
    checkName(name);
    if (name !== 'arguments') references.push({ name, start, end, as });
  }

  /** What is declared, assigned or deleted. */
  function visitTarget(node: Pattern | Expression | null | undefined) {
    switch (node?.type) {
      case undefined:
        break;
      case 'Identifier':
        declared.add(checkName(node.name));
        break;
      case 'MemberExpression':
        visitMember(node, true);
        break;
      case 'ObjectPattern':
        for (const property of node.properties) {
          if (property.type === 'RestElement') {
            visitTarget(property.argument);
            continue;
          }
          const name = nameOf(property.key, property.computed);
          if (name !== undefined && hidesValues(name)) refuse(name);
          if (property.computed) visitKey(property.key);
          visitTarget(property.value);
        }
        break;
      case 'ArrayPattern':
        node.elements.forEach(visitTarget);
        break;
      case 'AssignmentPattern':
        visitTarget(node.left);
        visit(node.right);
        break;
      case 'RestElement':
        visitTarget(node.argument);
        break;
      case 'ChainExpression':
        visitTarget(node.expression);
        break;
      default:
        visit(node);
    }
  }

  function visitKey(key: AnyNode) {
    if (key.type === 'Literal') return;
    guard(key, 'key');
    visit(key);
  }

  function visitMember(node: MemberExpression, isTarget = false) {
    const name = nameOf(node.property, node.computed);
    if (isTarget) {
      // It would be written to the receiver, whatever that is.
      if (node.object.type === 'Super') refuse('super as a target');
      guard(node.object, 'own');
    } else if (name !== undefined && hidesValues(name)) {
      guard(node, 'value');
    }
    if (node.object.type !== 'Super') visit(node.object);
    if (node.computed) visitKey(node.property);
  }

  function visit(node: AnyNode | null | undefined): void {
    if (!node) return;
    switch (node.type) {
      case 'BreakStatement':
      case 'ContinueStatement':
      case 'MetaProperty':
        break;
      case 'Identifier':
        refer(node, 'value');
        break;
      case 'ThisExpression':
        guard(node, 'value');
        break;
      case 'MemberExpression':
        visitMember(node);
        break;
      case 'ImportExpression':
        refuse('import()');
        break;
      case 'WithStatement':
        refuse('with');
        break;
      case 'LabeledStatement':
        visit(node.body);
        break;
      case 'UnaryExpression':
        if (node.operator === 'delete') visitTarget(node.argument);
        else if (node.operator === 'typeof' && node.argument.type === 'Identifier') refer(node.argument, 'typeof');
        else visit(node.argument);
        break;
      case 'UpdateExpression':
        visitTarget(node.argument);
        break;
      case 'AssignmentExpression':
        if (node.operator !== '=' && node.left.type === 'MemberExpression') {
          const name = nameOf(node.left.property, node.left.computed);
          if (name !== undefined && hidesValues(name)) refuse(name);
        }
        visitTarget(node.left);
        visit(node.right);
        break;
      case 'ForInStatement':
      case 'ForOfStatement':
        if (node.left.type === 'VariableDeclaration') visit(node.left);
        else visitTarget(node.left);
        visit(node.right);
        visit(node.body);
        break;
      case 'VariableDeclarator':
        visitTarget(node.id);
        visit(node.init);
        break;
      case 'FunctionDeclaration':
      case 'FunctionExpression':
      case 'ArrowFunctionExpression':
        visitTarget(node.id);
        node.params.forEach(visitTarget);
        visit(node.body);
        break;
      case 'CatchClause':
        visitTarget(node.param);
        visit(node.body);
        break;
      case 'ClassDeclaration':
      case 'ClassExpression':
        visitTarget(node.id);
        visit(node.superClass);
        // The class above decides what its fields are written to.
        if (node.superClass && node.body.body.some(part => part.type === 'PropertyDefinition' && !part.static)) {
          refuse('fields of a derived class');
        }
        node.body.body.forEach(visit);
        break;
      case 'MethodDefinition':
      case 'PropertyDefinition':
        if (node.computed) visit(node.key);
        visit(node.value);
        break;
      case 'Property':
        if (node.computed) visit(node.key);
        if (node.shorthand && node.value.type === 'Identifier') refer(node.value, 'shorthand');
        else visit(node.value);
        break;
      case 'NewExpression':
        edits.wrap(node.callee, '(', ')');
        visit(node.callee);
        node.arguments.forEach(visit);
        break;
      default:
        for (const part of Object.values(node).flat()) if (isNode(part)) visit(part);
    }
  }

  visit(program);

  const globals = new Set<string>();
  for (const { name, as, ...place } of references) {
    if (declared.has(name)) continue;
    if (isGlobal(name)) globals.add(name);
    else if (as === 'typeof') edits.replace(place, 'void 0');
    else edits.replace(place, `${as === 'shorthand' ? `${name}:` : ''}${guardsName}.missing(${JSON.stringify(name)})`);
  }
  // A name can be declared in one place and mean the global one in another.
  for (const name of declared) if (isGlobal(name)) globals.add(name);
  return { code: edits.apply(), locals: [...declared], globals: [...globals] };
}

const isNode = (part: unknown): part is AnyNode => typeof part === 'object' && part !== null && 'type' in part;

/** The name of a property, where the text tells it. */
function nameOf(key: AnyNode, computed: boolean) {
  if (key.type === 'Literal') return String(key.value);
  return !computed && key.type === 'Identifier' ? key.name : undefined;
}
