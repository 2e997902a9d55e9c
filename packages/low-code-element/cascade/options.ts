import { toDisplayText, toObjectList } from '../element';

export type CascadeOption = { label: string; value: string | number; children?: CascadeOption[] };

/** Parses a page's tree of options. `label` names the field that contains the labels. */
export const parseCascadeOptions = (tree: unknown, label: 'label' | 'title'): CascadeOption[] =>
  toObjectList<CascadeOption & { title: string }>(tree).map(({ value, children, ...option }) => ({
    // Parses the children before the label. Otherwise, a circular tree would only fail after many labels have been
    // read.
    children: children && parseCascadeOptions(children, label),
    label: toDisplayText(option[label]),
    value: typeof value === 'number' ? value : toDisplayText(value),
  }));

/** Returns all options of a tree by value. If several options have the same value, the last one is returned. */
export function mapOptionsByValue(options: CascadeOption[], map = new Map<string, CascadeOption>()) {
  for (const option of options) {
    if (option.value) map.set(String(option.value), option);
    mapOptionsByValue(option.children ?? [], map);
  }
  return map;
}

/** Splits the value of a cascade element, in which the selected values are joined by commas. */
export function parseSelectedOptionValues(value: unknown) {
  const text = Array.isArray(value) ? value.map(toDisplayText).join() : toDisplayText(value);
  return text === '' ? [] : text.split(',');
}
