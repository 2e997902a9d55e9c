import type { Group } from '@pelloq/ui-kit/multi-select-tree';

/** Selected item: a node of the tree, or an object with only an `id` if the item was preselected through props. */
export type Choice<Value> = { id: string } | Group<Value>;

export type Selection<Value> = {
  /** IDs of the nodes that are displayed as checked. */
  checked: ReadonlySet<string>;
  /** Selected items by ID, in the order of selection. */
  chosen: ReadonlyMap<string, Choice<Value>>;
  /** ID of the last pressed node in single selection. It stays checked when it is pressed again. */
  current?: string;
};

const emptySelection = { checked: new Set<string>(), chosen: new Map<string, never>() };

export function mark<Value>(
  selection: Selection<Value>,
  items: readonly Choice<Value>[],
  checked: boolean,
): Selection<Value> {
  const ids = new Set(selection.checked);
  const chosen = new Map(selection.chosen);
  for (const item of items) {
    if (!checked) {
      ids.delete(item.id);
      chosen.delete(item.id);
    } else {
      ids.add(item.id);
      if (!chosen.has(item.id)) chosen.set(item.id, item);
    }
  }
  return { ...selection, checked: ids, chosen };
}

export const createTreeSelection = <Value>(items: readonly Choice<Value>[] = []) =>
  mark<Value>(emptySelection, items, true);

export function toggleSingleSelection<Value>(
  selection: Selection<Value>,
  node: Group<Value>,
  checked: boolean,
): Selection<Value> {
  const before = checked ? emptySelection : { ...mark(selection, [node], false), checked: emptySelection.checked };
  return { ...(checked ? mark<Value>(before, [node], true) : before), current: node.id };
}

type Levels<Value> = { level: readonly Group<Value>[]; topLevel: readonly Group<Value>[] };

/** Checks or unchecks nodes with all their descendants. Their parent is checked if the whole level is checked. */
export function setTreeNodesChecked<Value>(
  selection: Selection<Value>,
  nodes: readonly Group<Value>[],
  checked: boolean,
  { level, topLevel }: Levels<Value>,
): Selection<Value> {
  const next = mark(selection, nodes.flatMap(withDescendants), checked);

  const parentId = nodes[0]?.pid;
  if (!parentId) return next;
  const isWholeLevelChecked = level.every(({ id }) => next.checked.has(id));
  if (!isWholeLevelChecked) return mark(next, [{ id: parentId }], false);
  const parent = topLevel.find(({ id }) => id === parentId);
  return parent ? mark(next, [parent], true) : { ...next, checked: new Set([...next.checked, parentId]) };
}

function withDescendants<Value>(node: Group<Value>): Group<Value>[] {
  return [node, ...(node.children ?? []).flatMap(withDescendants)];
}
