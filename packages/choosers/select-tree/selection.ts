import type { Group } from '@pelloq/ui-kit/multi-select-tree';

/** A node, or what the owner gave to start with. */
export type Choice<Value> = { id: string } | Group<Value>;

export type Selection<Value> = {
  /** Ids of what shows as checked. */
  checked: ReadonlySet<string>;
  /** By id, in the order of choosing. */
  chosen: ReadonlyMap<string, Choice<Value>>;
  /** The node pressed last where only one can be chosen: it stays checked when it is pressed again. */
  current?: string;
};

const nothing = { checked: new Set<string>(), chosen: new Map<string, never>() };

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

export const startSelection = <Value>(items: readonly Choice<Value>[] = []) => mark<Value>(nothing, items, true);

export function chooseOne<Value>(selection: Selection<Value>, node: Group<Value>, checked: boolean): Selection<Value> {
  const before = checked ? nothing : { ...mark(selection, [node], false), checked: nothing.checked };
  return { ...(checked ? mark<Value>(before, [node], true) : before), current: node.id };
}

type Levels<Value> = { level: readonly Group<Value>[]; topLevel: readonly Group<Value>[] };

/** Checks nodes of one level and all below them. Their parent follows: it is checked when the whole level is. */
export function chooseMany<Value>(
  selection: Selection<Value>,
  nodes: readonly Group<Value>[],
  checked: boolean,
  { level, topLevel }: Levels<Value>,
): Selection<Value> {
  const next = mark(selection, nodes.flatMap(withDescendants), checked);

  const parentId = nodes[0]?.pid;
  if (!parentId) return next;
  const isWhole = level.every(({ id }) => next.checked.has(id));
  if (!isWhole) return mark(next, [{ id: parentId }], false);
  const parent = topLevel.find(({ id }) => id === parentId);
  return parent ? mark(next, [parent], true) : { ...next, checked: new Set([...next.checked, parentId]) };
}

function withDescendants<Value>(node: Group<Value>): Group<Value>[] {
  return [node, ...(node.children ?? []).flatMap(withDescendants)];
}
