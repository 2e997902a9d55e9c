import { deepMerge, isPlainObject } from './records';
import { ConventionVar, isCodeExpression, type SchemaNode } from './types';
import { guid } from './values';

const gapFreeLists = ['children', 'list', 'headers', 'params', 'events', 'validate'];

/**
 * Copies a schema without null entries, which the page designer leaves for deleted items. Adds missing node ids, since
 * user input is stored by node id.
 */
export function normalizeSchema<Part>(part: Part, name?: string): Part;
export function normalizeSchema(part: unknown, name = ''): unknown {
  if (Array.isArray(part)) {
    const items = gapFreeLists.includes(name) ? part.filter(item => item !== null && item !== undefined) : part;
    return items.map(item => normalizeSchema(item));
  }
  if (!isPlainObject(part)) return part;
  // Drops bindings with an empty path, since there is no place in the state to store the user's input.
  if (isCodeExpression(part) && !part.value) return undefined;
  const isNode = 'component' in part;
  const held = Object.entries(part).filter(([key, value]) => value !== null || !(isNode || gapFreeLists.includes(key)));
  const read = Object.fromEntries(held.map(([key, value]) => [key, normalizeSchema(value, key)]));
  return isNode && !read.id ? { ...read, id: guid() } : read;
}

type Found = [node?: SchemaNode, ids?: string[], nodes?: SchemaNode[]];

function findPath(node: SchemaNode, id: string): SchemaNode[] | undefined {
  if (node.id === id) return [node];
  for (const child of node.children ?? []) {
    const below = findPath(child, id);
    if (below) return [node, ...below];
  }
  return undefined;
}

/** Finds a node by its id. Also returns the path from the root to the node, both as ids and as nodes. */
export function findSchema(root?: SchemaNode, id?: string): Found {
  if (!root || !id) return [];
  const path = findPath(root, id) ?? [];
  return [path.at(-1), path.map(node => node.id), path];
}

export const findSchemaParent = (root?: SchemaNode, id?: string) => findSchema(root, id)[2]?.at(-2);

export const findParentSchema = findSchemaParent;

/** Replaces a node in a tree. Copies each array of children that it searches, so that the change can be detected. */
function replaceNode(siblings: SchemaNode[], id: string, replace: (node: SchemaNode) => SchemaNode[]) {
  let found = false;
  const list = siblings.flatMap(node => {
    if (found) return [node];
    if (node.id === id) {
      found = true;
      return replace(node);
    }
    if (node.children) {
      const below = replaceNode(node.children, id, replace);
      node.children = below.list;
      found = below.found;
    }
    return [node];
  });
  return { list, found };
}

export function addSchema<Root extends SchemaNode>(root: Root, parentId?: string, node?: SchemaNode, append = true) {
  if (!root || !node || !parentId) return root;
  replaceNode([root], parentId, parent => {
    const children = parent.children ?? [];
    parent.children = append ? [...children, node] : [node, ...children];
    return [parent];
  });
  return { ...root };
}

export function delSchema<Root extends SchemaNode>(root: Root, id?: string): Root | Record<string, never> {
  if (!root || !id || id === ConventionVar.RootPage) return root;
  const { list } = replaceNode([root], id, () => []);
  return list.length ? { ...root } : {};
}

export function updateSchema<Root extends SchemaNode>(root?: Root, id?: string, patch?: Partial<SchemaNode>) {
  if (!root || !id || !patch) return undefined;
  replaceNode([root], id, node => {
    node.props = deepMerge(node.props ?? {}, patch.props ?? {});
    if (Array.isArray(patch.children)) node.children = patch.children;
    if (patch.id) node.id = patch.id;
    return [node];
  });
  return { ...root };
}

/** Inserts a node after the one with the given id. Doesn't remove it from its old position. */
export function moveSchema<Root extends SchemaNode>(root?: Root, node?: SchemaNode, id?: string) {
  if (!root || !node) return undefined;
  if (id) replaceNode([root], id, target => [target, node]);
  return root;
}
