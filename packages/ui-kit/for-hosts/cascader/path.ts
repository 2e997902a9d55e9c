export type CascaderNode = {
  key: string;
  label: string;
  /** Has children, or can have them once they are loaded. */
  hasChild: boolean;
  children?: CascaderNode[];
};

/** Where the placeholder stands that marks the next choice: before the chosen nodes or after them. */
export enum SpaceDataLocation {
  start = 0,
  end = 1,
}

/** The nodes from the root down to the one with the key. */
export function findSelectedPathByKey(nodes?: CascaderNode[], key?: string): CascaderNode[] {
  if (!key) return [];
  for (const node of nodes ?? []) {
    const below = findSelectedPathByKey(node.children, key);
    if (below.length) return [node, ...below];
    if (node.key === key) return [node];
  }
  return [];
}

/** A placeholder of the caller's own that has a key can be chosen like any node. */
export const isSpace = (node: CascaderNode) => node.key === '';

export type Placement = { space: CascaderNode; location: SpaceDataLocation };

/** The path to show for a chosen node whose ancestors are known; the placeholder alone for none. */
export function pathTo(nodes: CascaderNode[], { space, location }: Placement) {
  if (location === SpaceDataLocation.start) return [space, ...nodes.slice(0, -1)];
  const last = nodes.at(-1);
  return !last || last.hasChild ? [...nodes, space] : nodes;
}

export function pathAfterChoice(path: CascaderNode[], node: CascaderNode, { space, location }: Placement) {
  if (location === SpaceDataLocation.start) return [...path, node];
  return pathTo([...path.slice(0, -1), node], { space, location });
}

/** The node whose children are being chosen from; none stands for the root. */
export function parentInPath(path: CascaderNode[], location: SpaceDataLocation) {
  return path.length > 1 ? path.at(location === SpaceDataLocation.start ? -1 : -2) : undefined;
}
