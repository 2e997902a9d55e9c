/*
 * Reads acorn's syntax trees and builds the nodes of generated code. The reading half doesn't know
 * the fields of each node type: it scans a node's values and takes whatever object has a `type` as
 * a child. The building half passes through one small factory, so a generated node is a plain
 * object with its type and fields, without source positions.
 */
import type * as acorn from 'acorn';
import type { AnyNode } from 'acorn';

export type FunctionNode =
  | acorn.FunctionDeclaration
  | acorn.AnonymousFunctionDeclaration
  | acorn.FunctionExpression
  | acorn.ArrowFunctionExpression;

/**
 * `null` must be ruled out before `in`, which throws for anything but objects. The test drops
 * plain fields such as `start`, and the `null` that acorn stores for the hole in `[a, , b]`.
 */
export const isAstNode = (part: unknown): part is AnyNode =>
  typeof part === 'object' && part !== null && 'type' in part;

/** Returns the direct child nodes of a syntax node. */
export const getChildNodes = (node: AnyNode): AnyNode[] => Object.values(node).flat().filter(isAstNode);

/**
 * Whether syntax nodes contain a node of one of these types, such as `Super`. Skips nested function expressions, since
 * they have their own `super`.
 */
export const containsNodeInSameFunction = (nodes: AnyNode[], ...names: AnyNode['type'][]): boolean =>
  nodes.some(
    node =>
      names.includes(node.type) ||
      (node.type !== 'FunctionExpression' && containsNodeInSameFunction(getChildNodes(node), ...names)),
  );

/** Returns the identifiers that an assignment target or destructuring pattern assigns to. */
export function getPatternIdentifiers(target: AnyNode | null | undefined): acorn.Identifier[] {
  switch (target?.type) {
    case 'Identifier':
      return [target];
    case 'ObjectPattern':
      // `{ a, b: [c], ...d }` yields `a`, `c` and `d`. The key `b` names a property, not a
      // variable.
      return target.properties.flatMap(part => getPatternIdentifiers(part.type === 'RestElement' ? part : part.value));
    case 'ArrayPattern':
      return target.elements.flatMap(getPatternIdentifiers);
    case 'AssignmentPattern':
      // Leaves out the default value, whose names are read and not assigned.
      return getPatternIdentifiers(target.left);
    case 'RestElement':
      return getPatternIdentifiers(target.argument as acorn.Pattern);
    // Reached by `null`, as for holes in array patterns, and by targets such as `a.b`, which set a
    // member and no variable.
    default:
      return [];
  }
}

/** AST node of the generated code. */
export type GeneratedNode = { type: string } & Record<string, unknown>;

const code = (type: string, fields: Record<string, unknown>): GeneratedNode => ({ type, ...fields });
/**
 * Keeps the text as it is, without quotes. Text that should become a string has to go through
 * `stringLiteral`.
 */
export const literal = (raw: string | number | boolean) => code('Literal', { raw });
export const stringLiteral = (value: unknown) => literal(JSON.stringify(String(value)));
/**
 * The parentheses keep this one operand, for example in front of a member access. The object is
 * shared by its users, so it must not be changed.
 */
export const undefinedLiteral = literal('(void 0)');
export const name = (written: string) => code('Identifier', { name: written });
export const list = (elements: GeneratedNode[]) => code('ArrayExpression', { elements });
export const sequenceExpression = (...expressions: GeneratedNode[]) => code('SequenceExpression', { expressions });
export const expressionStatement = (expression: GeneratedNode) => code('ExpressionStatement', { expression });
export const blockStatement = (...body: GeneratedNode[]) => code('BlockStatement', { body });
export const callExpression = (callee: GeneratedNode, args: GeneratedNode[]) =>
  code('CallExpression', { callee, arguments: args });
export const arrow = (params: GeneratedNode[], body: GeneratedNode, async = false) =>
  code('ArrowFunctionExpression', { params, body, async });
export const memberExpression = (object: GeneratedNode, property: GeneratedNode, computed = false) =>
  code('MemberExpression', { object, property, computed });
export const assignmentExpression = (left: GeneratedNode, right: GeneratedNode) =>
  code('AssignmentExpression', { operator: '=', left, right });
export const binaryExpression = (left: GeneratedNode, operator: string, right: GeneratedNode) =>
  code('BinaryExpression', { left, operator, right });
export const conditionalExpression = (test: GeneratedNode, consequent: GeneratedNode, alternate: GeneratedNode) =>
  code('ConditionalExpression', { test, consequent, alternate });
/**
 * The declarators have no initial value, so outside of a loop head `const` would be a syntax
 * error.
 */
export const variableDeclaration = (kind: string, names: GeneratedNode[]) =>
  code('VariableDeclaration', { kind, declarations: names.map(id => code('VariableDeclarator', { id })) });
