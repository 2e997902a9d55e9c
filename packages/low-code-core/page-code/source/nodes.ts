import type {
  AnonymousFunctionDeclaration,
  AnyNode,
  ArrowFunctionExpression,
  FunctionDeclaration,
  FunctionExpression,
  Identifier,
  Pattern,
} from 'acorn';

export type Functional =
  FunctionDeclaration | AnonymousFunctionDeclaration | FunctionExpression | ArrowFunctionExpression;

export const isNode = (part: unknown): part is AnyNode => typeof part === 'object' && part !== null && 'type' in part;

/** The nodes that a node is made of. */
export const partsOf = (node: AnyNode): AnyNode[] => Object.values(node).flat().filter(isNode);

/** Whether `this`, `await` or the like in some nodes is that of the function around them. */
export const uses = (nodes: AnyNode[], ...names: AnyNode['type'][]): boolean =>
  nodes.some(
    node => names.includes(node.type) || (node.type !== 'FunctionExpression' && uses(partsOf(node), ...names)),
  );

/** What a target gives a value to by name. */
export function namesIn(target: AnyNode | null | undefined): Identifier[] {
  switch (target?.type) {
    case 'Identifier':
      return [target];
    case 'ObjectPattern':
      return target.properties.flatMap(part => namesIn(part.type === 'RestElement' ? part : part.value));
    case 'ArrayPattern':
      return target.elements.flatMap(namesIn);
    case 'AssignmentPattern':
      return namesIn(target.left);
    case 'RestElement':
      return namesIn(target.argument as Pattern);
    default:
      return [];
  }
}

/** A node of guarded text. */
export type Code = { type: string } & Record<string, unknown>;

/** Some engines end a line, and so a text, at these. */
export const quote = (text: string) =>
  JSON.stringify(text)
    .replace(/\u2028/g, '\\u2028')
    .replace(/\u2029/g, '\\u2029');

export const literal = (raw: string): Code => ({ type: 'Literal', raw });
export const textOf = (value: unknown) => literal(quote(String(value)));
export const nothing = literal('(void 0)');
export const name = (written: string): Code => ({ type: 'Identifier', name: written });
export const list = (elements: Code[]): Code => ({ type: 'ArrayExpression', elements });
export const sequence = (...expressions: Code[]): Code => ({ type: 'SequenceExpression', expressions });
export const statement = (expression: Code): Code => ({ type: 'ExpressionStatement', expression });
export const block = (...body: Code[]): Code => ({ type: 'BlockStatement', body });
export const call = (callee: Code, args: Code[]): Code => ({ type: 'CallExpression', callee, arguments: args });
export const arrow = (params: Code[], body: Code, more?: object): Code => ({
  type: 'ArrowFunctionExpression',
  params,
  body,
  ...more,
});
export const member = (object: Code, property: Code, more?: object): Code => ({
  type: 'MemberExpression',
  object,
  property,
  ...more,
});
export const assign = (left: Code, right: Code): Code => ({ type: 'AssignmentExpression', operator: '=', left, right });
export const binary = (left: Code, operator: string, right: Code): Code => ({
  type: 'BinaryExpression',
  left,
  operator,
  right,
});
export const choose = (test: Code, consequent: Code, alternate: Code): Code => ({
  type: 'ConditionalExpression',
  test,
  consequent,
  alternate,
});
export const declaration = (kind: string, names: Code[]): Code => ({
  type: 'VariableDeclaration',
  kind,
  declarations: names.map(id => ({ type: 'VariableDeclarator', id })),
});
