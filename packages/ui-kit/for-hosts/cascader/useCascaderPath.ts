import { useSkipFirst } from '@pelloq/hooks';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  type CascaderNode,
  findSelectedPathByKey,
  getCascaderPathWithPlaceholder,
  getParentOfListedNodes,
  getPathAfterSelection,
  isPlaceholderNode,
  type Placement,
  SpaceDataLocation,
} from './path';

export type CascaderPathOptions = {
  /** Nodes of the first level, optionally with all their descendants. */
  dataSource?: CascaderNode[];
  /** Loads the children of a node, or the first level if called without a node. */
  onLoadData?: (node?: CascaderNode) => Promise<CascaderNode[]>;
  selectedKey?: string;
  /** Path of an earlier selection to restore, starting at the root. Missing levels are loaded. */
  lastPaths?: CascaderNode[];
  /** Called after each selection. `node` is undefined for the first level. */
  onSelected?: (node: CascaderNode | undefined, path: CascaderNode[]) => void;
};

/** Manages the selected path, the listed level and the loading of levels. */
export function useCascaderPath(
  { dataSource, onLoadData, selectedKey, lastPaths, onSelected }: CascaderPathOptions,
  placement: Placement,
) {
  const { space, location } = placement;
  const [roots, setRoots] = useState(dataSource ?? []);
  const [path, setPath] = useState(() =>
    getCascaderPathWithPlaceholder(findSelectedPathByKey(dataSource, selectedKey), placement),
  );
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  useSkipFirst(() => {
    if (dataSource) setRoots(dataSource);
  }, [dataSource]);

  useSkipFirst(() => {
    const selected = findSelectedPathByKey(dataSource, selectedKey);
    if (selected.length) setPath(getCascaderPathWithPlaceholder(selected, placement));
  }, [dataSource, space.key, space.label, location]);

  /** Returns undefined if there is no `onLoadData` or if loading fails. */
  async function load(node?: CascaderNode) {
    setIsLoading(true);
    try {
      return await onLoadData?.(node);
    } catch {
      return undefined;
    } finally {
      setIsLoading(false);
    }
  }

  function show(node: CascaderNode | undefined, next: CascaderNode[]) {
    setPath(next);
    onSelected?.(node, next);
  }

  /** Selects the node after its children have loaded. `next` is the new path, ending in this node. */
  async function choose(node: CascaderNode, next: CascaderNode[]) {
    if (node.children?.length || !node.hasChild || !onLoadData) return show(node, next);

    const children = await load(node);
    if (!children) return;
    const loaded = { ...node, children };
    show(
      loaded,
      next.map(other => (other === node ? loaded : other)),
    );
  }

  async function loadRoots() {
    if (!onLoadData || path.length !== 1 || !isPlaceholderNode(path[0])) return;
    const nodes = await load();
    if (nodes) setRoots(nodes);
    setHasFailed(!nodes);
  }
  const start = useEffectEvent(loadRoots);
  useEffect(() => {
    start();
  }, []);

  const restore = useEffectEvent(async (given: CascaderNode[]) => {
    const nodes = [...given];
    for (const [level, node] of given.slice(0, -1).entries()) {
      if (onLoadData && !isPlaceholderNode(node)) nodes[level] = { ...node, children: await onLoadData(node) };
    }
    const last = nodes[nodes.length - 1];
    const node = last.hasChild && !isPlaceholderNode(last) ? last : nodes.at(-2);
    if (node) return choose(node, nodes);

    if (!onLoadData) return show(undefined, nodes);
    const children = await load();
    if (!children) return;
    setRoots(children);
    show(undefined, [{ ...last, children }]);
  });
  const follow = useEffectEvent(() => {
    // Ignores the path that `onSelected` has just reported, if the caller passes it back.
    if (!lastPaths?.length || lastPaths === path) return;
    // If loading fails, the current path stays selected.
    restore(lastPaths).catch(() => {});
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new array with the same path is no change
  useEffect(follow, [lastPaths?.map(node => node.key).join()]);

  const parent = getParentOfListedNodes(path, location);
  return {
    path,
    isLoading,
    /** Only set after the first level has failed to load. */
    retry: hasFailed ? loadRoots : undefined,
    parent,
    nodes: parent ? (parent.children ?? []) : roots,
    choose: (node: CascaderNode) => choose(node, getPathAfterSelection(path, node, placement)),
    goBackTo(index: number) {
      if (isPlaceholderNode(path[index])) return;
      const cut = path.slice(0, index + 1);
      if (location === SpaceDataLocation.end) show(path[index], cut);
      else if (index < path.length - 1) show(path[index + 1], cut);
    },
  };
}
