import type * as acorn from 'acorn';
import type { AnyNode } from 'acorn';

export type Functional =
  | acorn.FunctionDeclaration
  | acorn.AnonymousFunctionDeclaration
  | acorn.FunctionExpression
  | acorn.ArrowFunctionExpression;

export const isNode = (part: unknown): part is AnyNode => typeof part === 'object' && part !== null && 'type' in part;

/** Returns the direct child nodes of a syntax node. */
export const partsOf = (node: AnyNode): AnyNode[] => Object.values(node).flat().filter(isNode);

/**
 * Whether syntax nodes contain a node of one of these types, such as `Super`. Skips nested function expressions, since
 * they have their own `super`.
 */
export const uses = (nodes: AnyNode[], ...names: AnyNode['type'][]): boolean =>
  nodes.some(
    node => names.includes(node.type) || (node.type !== 'FunctionExpression' && uses(partsOf(node), ...names)),
  );

/** Returns the identifiers that an assignment target or destructuring pattern assigns to. */
export function namesIn(target: AnyNode | null | undefined): acorn.Identifier[] {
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
      return namesIn(target.argument as acorn.Pattern);
    default:
      return [];
  }
}

/** AST node of the generated code. */
export type Code = { type: string } & Record<string, unknown>;

const code = (type: string, fields: Record<string, unknown>): Code => ({ type, ...fields });
export const literal = (raw: string | number | boolean) => code('Literal', { raw });
export const textOf = (value: unknown) => literal(JSON.stringify(String(value)));
export const nothing = literal('(void 0)');
export const name = (written: string) => code('Identifier', { name: written });
export const list = (elements: Code[]) => code('ArrayExpression', { elements });
export const sequence = (...expressions: Code[]) => code('SequenceExpression', { expressions });
export const statement = (expression: Code) => code('ExpressionStatement', { expression });
export const block = (...body: Code[]) => code('BlockStatement', { body });
export const call = (callee: Code, args: Code[]) => code('CallExpression', { callee, arguments: args });
export const arrow = (params: Code[], body: Code, async = false) =>
  code('ArrowFunctionExpression', { params, body, async });
export const member = (object: Code, property: Code, computed = false) =>
  code('MemberExpression', { object, property, computed });
export const assign = (left: Code, right: Code) => code('AssignmentExpression', { operator: '=', left, right });
export const binary = (left: Code, operator: string, right: Code) =>
  code('BinaryExpression', { left, operator, right });
export const choose = (test: Code, consequent: Code, alternate: Code) =>
  code('ConditionalExpression', { test, consequent, alternate });
export const declaration = (kind: string, names: Code[]) =>
  code('VariableDeclaration', { kind, declarations: names.map(id => code('VariableDeclarator', { id })) });
