import { useSkipFirst } from '@pelloq/hooks';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  type CascaderNode,
  findSelectedPathByKey,
  isSpace,
  type Placement,
  parentInPath,
  pathAfterChoice,
  pathTo,
  SpaceDataLocation,
} from './path';

export type CascadeOptions = {
  /** The first level, or the whole tree. */
  dataSource?: CascaderNode[];
  /** Fetches the children of a node, or without one the first level. */
  onLoadData?: (node?: CascaderNode) => Promise<CascaderNode[]>;
  selectedKey?: string;
  /** A path from the root to show again; what it needs is loaded. */
  lastPaths?: CascaderNode[];
  /** Told after each choice; no node stands for the first level. */
  onSelected?: (node: CascaderNode | undefined, path: CascaderNode[]) => void;
};

/** The way through the tree: what is chosen so far, the level to choose from, and the loading of levels. */
export function useCascade(
  { dataSource, onLoadData, selectedKey, lastPaths, onSelected }: CascadeOptions,
  placement: Placement,
) {
  const { space, location } = placement;
  const [roots, setRoots] = useState(dataSource ?? []);
  const [path, setPath] = useState(() => pathTo(findSelectedPathByKey(dataSource, selectedKey), placement));
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  useSkipFirst(() => {
    if (dataSource) setRoots(dataSource);
  }, [dataSource]);

  useSkipFirst(() => {
    const selected = findSelectedPathByKey(dataSource, selectedKey);
    if (selected.length) setPath(pathTo(selected, placement));
  }, [dataSource, space.key, space.label, location]);

  /** Undefined when there is nothing to load from, or when loading failed. */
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

  /** Goes on to `next`, which holds the node, once the children of the node are there. */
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
    if (!onLoadData || path.length !== 1 || !isSpace(path[0])) return;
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
      if (onLoadData && !isSpace(node)) nodes[level] = { ...node, children: await onLoadData(node) };
    }
    const last = nodes[nodes.length - 1];
    const node = last.hasChild && !isSpace(last) ? last : nodes.at(-2);
    if (node) return choose(node, nodes);

    if (!onLoadData) return show(undefined, nodes);
    const children = await load();
    if (!children) return;
    setRoots(children);
    show(undefined, [{ ...last, children }]);
  });
  const follow = useEffectEvent(() => {
    // The owner may hand back the very path that it was told of.
    if (!lastPaths?.length || lastPaths === path) return;
    // One that can't be loaded leaves what is shown.
    restore(lastPaths).catch(() => {});
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same path in a new list is no change
  useEffect(follow, [lastPaths?.map(node => node.key).join()]);

  const parent = parentInPath(path, location);
  return {
    path,
    isLoading,
    /** There when the first level could not be loaded. */
    retry: hasFailed ? loadRoots : undefined,
    parent,
    nodes: parent ? (parent.children ?? []) : roots,
    choose: (node: CascaderNode) => choose(node, pathAfterChoice(path, node, placement)),
    goBackTo(index: number) {
      if (isSpace(path[index])) return;
      const cut = path.slice(0, index + 1);
      if (location === SpaceDataLocation.end) show(path[index], cut);
      else if (index < path.length - 1) show(path[index + 1], cut);
    },
  };
}
