export type PickerValue = string | number;

/** What a picker shows and what is chosen in it, column by column; an index of -1 stands for nothing. */
export type Selection<Item> = {
  columns: Item[][];
  indexes: number[];
  values: PickerValue[];
};

export type FieldNames = { label: string; value: string; children: string };

export type PickerSource<Item> = {
  /** One list, a list of columns, or with `cascade` a tree, which may stand alone in a list. */
  data: (Item | Item[])[];
  cols: number;
  cascade: boolean;
};

const maxColumns = 5;

export function readField(item: object | undefined, name: string) {
  return (item as Record<string, unknown> | undefined)?.[name];
}

/** `lastIndexes` decides where `values` names no row: the wheel stays where it stands. */
export function makeSelection<Item extends object>(
  { data, cols, cascade }: PickerSource<Item>,
  fields: FieldNames,
  values: PickerValue[],
  lastIndexes: number[],
): Selection<Item> {
  const valueIn = (item?: Item) => (readField(item, fields.value) ?? '') as PickerValue;
  const childrenOf = (item?: Item) => (readField(item, fields.children) ?? []) as Item[];
  const indexIn = (items: Item[], value: PickerValue) => items.findIndex(item => valueIn(item) === value);

  if (cascade) {
    const tree = firstList(data);
    const selection: Selection<Item> = { columns: [], indexes: [], values: [] };
    let items = tree;
    const depth = depthOf(tree, childrenOf);
    for (let level = 0; level < depth; level++) {
      const index = Math.max(0, indexIn(items, values[level]));
      selection.columns.push(items);
      selection.indexes.push(index);
      selection.values.push(valueIn(items[index]));
      items = childrenOf(items[index]);
    }
    return selection;
  }

  const columns = Array.isArray(data[0]) ? (data.slice(0, Math.min(cols, maxColumns)) as Item[][]) : [data as Item[]];
  const indexes = columns.map((items, column) => {
    const index = indexIn(items, values[column]);
    return index >= 0 ? index : Math.min(Math.max(0, lastIndexes[column] ?? 0), items.length - 1);
  });
  return { columns, indexes, values: columns.map((items, column) => valueIn(items[indexes[column]])) };
}

function firstList<Item>(data: (Item | Item[])[]) {
  return (Array.isArray(data[0]) ? data[0] : data) as Item[];
}

function depthOf<Item>(items: Item[], childrenOf: (item: Item) => Item[]): number {
  return items.length && 1 + Math.max(...items.map(item => depthOf(childrenOf(item), childrenOf)));
}

/** The chosen items; columns in which nothing is chosen are left out. */
export function indexes2Objects<Item>(columns: Item[][], indexes: number[]) {
  return columns.flatMap((items, column) => items[indexes[column]] ?? []);
}

export function isSameChoice<Item>(one: Selection<Item>, other: Selection<Item>) {
  const equals = (a: unknown[], b: unknown[]) => a.length === b.length && a.every((value, i) => value === b[i]);
  return equals(one.indexes, other.indexes) && equals(one.values, other.values);
}
