import type { Group } from './Group';

/**
 * Returns the checked ids after `nodes` of one level and their descendants were checked or unchecked. An unchecked
 * child also unchecks its parent, but checking all children doesn't check the parent.
 */
export function getNextCheckedIds(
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
