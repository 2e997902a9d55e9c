import { type Ref, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SnapScrollerHandle } from '../snap-scroller/snapScrollerProps';
import { Palette } from '../theme';
import {
  type FieldNames,
  indexes2Objects,
  isSameChoice,
  makeSelection,
  type PickerSource,
  type PickerValue,
  readField,
  type Selection,
} from './selection';
import { type RowStyles, Wheel } from './Wheel';

export type PickerReport<Item> = {
  columns: Item[][];
  /** The chosen items. */
  items: Item[];
};

export type PickerViewHandle = {
  /** Stops the wheels that still turn, and reports the rows in the band. */
  settle: () => void;
};

export type PickerViewProps<Item extends object> = RowStyles &
  Pick<PickerSource<Item>, 'data'> & {
    ref?: Ref<PickerViewHandle>;
    /** Columns taken from a list of columns, five at most. */
    cols?: number;
    /** Each column lists the children of the row chosen in the one before. */
    cascade?: boolean;
    /** The chosen value of each column; hand the values of each report back here. */
    defaultValues?: PickerValue[];
    /** Keys of the items' fields, where they differ from "label", "value" and "children". */
    fieldNames?: Partial<FieldNames>;
    /** Told whenever a column comes to rest, and when the choice adapts to other rows. */
    onChange?: (values: PickerValue[], report: PickerReport<Item>) => void;
    /** Its `height` is that of the wheel. */
    containerStyle?: StyleProp<ViewStyle>;
    indicatorStyle?: StyleProp<ViewStyle>;
  };

export function PickerView<Item extends object>({
  ref,
  data,
  cols = 1,
  cascade = false,
  defaultValues = [],
  fieldNames,
  onChange,
  containerStyle,
  indicatorStyle,
  ...rowStyles
}: PickerViewProps<Item>) {
  const fields = { label: 'label', value: 'value', children: 'children', ...fieldNames };
  const [reported, setReported] = useState<Selection<Item>>();
  const selection = makeSelection({ data, cols, cascade }, fields, defaultValues, reported?.indexes ?? []);
  const latest = useRef(selection);

  function report(next: Selection<Item>) {
    latest.current = next;
    setReported(next);
    onChange?.(next.values, { columns: next.columns, items: indexes2Objects(next.columns, next.indexes) });
  }

  const follow = useEffectEvent((next: Selection<Item>) => {
    latest.current = next;
    const isKnown = reported ? isSameChoice(next, reported) : next.indexes.every(index => index < 0);
    if (!isKnown) report(next);
  });
  // Before anything is painted: a column and those that depend on it change together.
  useLayoutEffect(() => follow(selection), [selection]);

  function choose(column: number, row: number) {
    // Two columns can come to rest before the first one's choice is drawn.
    const { columns, indexes, values } = latest.current;
    const value = readField(columns[column][row], fields.value) as PickerValue;
    report({ columns, indexes: replace(indexes, column, row), values: replace(values, column, value) });
  }

  const wheels = useRef<(SnapScrollerHandle | null)[]>([]);
  useImperativeHandle(ref, () => ({
    settle: () => {
      for (const wheel of wheels.current) wheel?.settle();
    },
  }));

  const height = numberOf(containerStyle, 220);
  const rowHeight = numberOf(rowStyles.itemContainerStyle, 44);

  return (
    <View style={[styles.wheels, containerStyle, { height }]}>
      {selection.columns.map((items, column) => (
        <Wheel
          {...rowStyles}
          key={column}
          ref={wheel => {
            wheels.current[column] = wheel;
          }}
          name={`第${column + 1}列`}
          labels={items.map(item => String(readField(item, fields.label) ?? ''))}
          index={selection.indexes[column]}
          height={height}
          rowHeight={rowHeight}
          onChoose={row => choose(column, row)}
        />
      ))}
      <View
        pointerEvents="none"
        style={[styles.band, indicatorStyle, { top: (height - rowHeight) / 2, height: rowHeight }]}
      />
    </View>
  );
}

function numberOf(style: StyleProp<ViewStyle>, otherwise: number) {
  const { height } = StyleSheet.flatten(style) ?? {};
  return typeof height === 'number' ? height : otherwise;
}

function replace<Value>(list: Value[], index: number, value: Value) {
  return list.map((old, i) => (i === index ? value : old));
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', backgroundColor: Palette.Theme.White },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Palette.Text.LightGray,
  },
});
