export type CascadeOption = { label: string; value: string | number; children?: CascadeOption[] };
export type TreeOption = { title: string; value: string | number; children?: TreeOption[] };

export const fromTree = (tree: TreeOption[]): CascadeOption[] =>
  tree.map(({ title, value, children }) => ({ label: title, value, children: children && fromTree(children) }));

/** All options of the tree by value; of equal values the deeper and later one counts. */
export function mapOptions(options: CascadeOption[], map = new Map<string, CascadeOption>()) {
  for (const option of options) {
    if (option.value) map.set(String(option.value), option);
    mapOptions(option.children ?? [], map);
  }
  return map;
}

/** A value holds the chosen ones joined by commas. */
export const valuesOf = (value: unknown) =>
  value === undefined || value === null || value === '' ? [] : String(value).split(',');
