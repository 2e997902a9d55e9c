export type CascaderNode = {
  key: string;
  label: string;
  /** Whether the node has children, including children that aren't loaded yet. */
  hasChild: boolean;
  children?: CascaderNode[];
};

/** Position of the placeholder for the node to select next: before or after the selected nodes. */
export enum SpaceDataLocation {
  start = 0,
  end = 1,
}

/** Returns the nodes from the root down to the node with this key. */
export function findSelectedPathByKey(nodes?: CascaderNode[], key?: string): CascaderNode[] {
  if (!key) return [];
  for (const node of nodes ?? []) {
    const below = findSelectedPathByKey(node.children, key);
    if (below.length) return [node, ...below];
    if (node.key === key) return [node];
  }
  return [];
}

/** Checks whether a node is the placeholder. A custom placeholder with a key can be selected like any other node. */
export const isPlaceholderNode = (node: CascaderNode) => node.key === '';

export type Placement = { space: CascaderNode; location: SpaceDataLocation };

/**
 * Returns the path to show for the selected nodes, including the placeholder. `nodes` runs from the root to the
 * selected node.
 */
export function getCascaderPathWithPlaceholder(nodes: CascaderNode[], { space, location }: Placement) {
  if (location === SpaceDataLocation.start) return [space, ...nodes.slice(0, -1)];
  const last = nodes.at(-1);
  return !last || last.hasChild ? [...nodes, space] : nodes;
}

export function getPathAfterSelection(path: CascaderNode[], node: CascaderNode, { space, location }: Placement) {
  if (location === SpaceDataLocation.start) return [...path, node];
  return getCascaderPathWithPlaceholder([...path.slice(0, -1), node], { space, location });
}

/** Returns the node whose children are listed, or undefined for the first level. */
export function getParentOfListedNodes(path: CascaderNode[], location: SpaceDataLocation) {
  return path.length > 1 ? path.at(location === SpaceDataLocation.start ? -1 : -2) : undefined;
}
