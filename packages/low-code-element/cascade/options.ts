import { toRecords, toText } from '../element';

export type CascadeOption = { label: string; value: string | number; children?: CascadeOption[] };

/** Reads a page's tree of options, whose texts stand in `label` or in `title`. */
export const readOptions = (tree: unknown, label: 'label' | 'title'): CascadeOption[] =>
  toRecords<CascadeOption & { title: string }>(tree).map(({ value, children, ...option }) => ({
    // First, so that a tree that holds itself fails before all its texts are read.
    children: children && readOptions(children, label),
    label: toText(option[label]),
    value: typeof value === 'number' ? value : toText(value),
  }));

/** All options of the tree by value; of equal values the deeper and later one counts. */
export function mapOptions(options: CascadeOption[], map = new Map<string, CascadeOption>()) {
  for (const option of options) {
    if (option.value) map.set(String(option.value), option);
    mapOptions(option.children ?? [], map);
  }
  return map;
}

/** A value holds the chosen ones joined by commas. */
export function valuesOf(value: unknown) {
  const text = Array.isArray(value) ? value.map(toText).join() : toText(value);
  return text === '' ? [] : text.split(',');
}
