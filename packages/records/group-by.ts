/**
 * Collects items into a Map by property or computed key, with groups in order of first appearance.
 */
export function groupBy<Item, Key>(list: Item[], key: keyof Item | ((item: Item) => Key)) {
  const groups = new Map<Key | Item[keyof Item], Item[]>();
  for (const item of list) {
    const group = typeof key === 'function' ? key(item) : item[key];
    groups.set(group, [...(groups.get(group) ?? []), item]);
  }
  return groups;
}
