import type { Group } from './Group';

/**
 * The checked ids after nodes of one level were checked or unchecked, with all below them. Their parent doesn't stay
 * checked beside an unchecked child, but is never checked for its children's sake.
 */
export function markNodes(
  checkedIds: ReadonlySet<string>,
  nodes: readonly Group[],
  checked: boolean,
  level: readonly Group[],
): ReadonlySet<string> {
  const ids = new Set(checkedIds);

  function mark(node: Group) {
    if (checked) ids.add(node.id);
    else ids.delete(node.id);
    node.children?.forEach(mark);
  }

  nodes.forEach(mark);
  if (nodes.length > 0 && !level.every(({ id }) => ids.has(id))) ids.delete(nodes[0].pid);
  return ids;
}
