export type PickerValue = string | number;

/** Rows and selection of a picker, by column. An index of -1 means that nothing is selected. */
export type Selection<Item> = {
  columns: Item[][];
  indexes: number[];
  values: PickerValue[];
};

export type FieldNames = { label: string; value: string; children: string };

export type PickerSource<Item> = {
  /**
   * Items of a single column, an array of columns or, with `cascade`, a tree. The tree may be wrapped in another array.
   */
  data: (Item | Item[])[];
  cols: number;
  cascade: boolean;
};

const maxColumns = 5;

export function getItemField(item: object | undefined, name: string) {
  return (item as Record<string, unknown> | undefined)?.[name];
}

/**
 * Creates the columns and finds the selected rows. If a value doesn't match any row, the wheel keeps its position from
 * `lastIndexes`.
 */
export function getPickerColumnsAndSelection<Item extends object>(
  { data, cols, cascade }: PickerSource<Item>,
  fields: FieldNames,
  values: PickerValue[],
  lastIndexes: number[],
): Selection<Item> {
  const getValue = (item?: Item) => (getItemField(item, fields.value) ?? '') as PickerValue;
  const getChildren = (item?: Item) => (getItemField(item, fields.children) ?? []) as Item[];
  const findValueIndex = (items: Item[], value: PickerValue) => items.findIndex(item => getValue(item) === value);

  if (cascade) {
    const tree = firstList(data);
    const selection: Selection<Item> = { columns: [], indexes: [], values: [] };
    let items = tree;
    const depth = getDepth(tree, getChildren);
    for (let level = 0; level < depth; level++) {
      const index = Math.max(0, findValueIndex(items, values[level]));
      selection.columns.push(items);
      selection.indexes.push(index);
      selection.values.push(getValue(items[index]));
      items = getChildren(items[index]);
    }
    return selection;
  }

  const columns = Array.isArray(data[0]) ? (data.slice(0, Math.min(cols, maxColumns)) as Item[][]) : [data as Item[]];
  const indexes = columns.map((items, column) => {
    const index = findValueIndex(items, values[column]);
    return index >= 0 ? index : Math.min(Math.max(0, lastIndexes[column] ?? 0), items.length - 1);
  });
  return { columns, indexes, values: columns.map((items, column) => getValue(items[indexes[column]])) };
}

function firstList<Item>(data: (Item | Item[])[]) {
  return (Array.isArray(data[0]) ? data[0] : data) as Item[];
}

function getDepth<Item>(items: Item[], getChildren: (item: Item) => Item[]): number {
  return items.length && 1 + Math.max(...items.map(item => getDepth(getChildren(item), getChildren)));
}

/** Returns the selected items. Columns without a selection are omitted. */
export function indexes2Objects<Item>(columns: Item[][], indexes: number[]) {
  return columns.flatMap((items, column) => items[indexes[column]] ?? []);
}

export function isSamePickerSelection<Item>(one: Selection<Item>, other: Selection<Item>) {
  const equals = (a: unknown[], b: unknown[]) => a.length === b.length && a.every((value, i) => value === b[i]);
  return equals(one.indexes, other.indexes) && equals(one.values, other.values);
}
