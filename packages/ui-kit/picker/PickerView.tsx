import { type Ref, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SnapScrollerHandle } from '../snap-scroller/snapScrollerProps';
import { Palette } from '../theme';
import {
  type FieldNames,
  getItemField,
  getPickerColumnsAndSelection,
  indexes2Objects,
  isSamePickerSelection,
  type PickerSource,
  type PickerValue,
  type Selection,
} from './selection';
import { type PickerRowStyles, Wheel } from './Wheel';

export type PickerReport<Item> = {
  columns: Item[][];
  /** Selected items, one per column. */
  items: Item[];
};

export type PickerViewHandle = {
  /** Stops all moving wheels and reports their centered rows. */
  settle: () => void;
};

export type PickerViewProps<Item extends object> = PickerRowStyles &
  Pick<PickerSource<Item>, 'data'> & {
    ref?: Ref<PickerViewHandle>;
    /** Number of columns to show if `data` is an array of columns. At most five. */
    cols?: number;
    /** Whether each column lists the children of the item selected in the previous column. */
    cascade?: boolean;
    /** Selected value of each column. The caller has to pass back the values received by `onChange`. */
    defaultValues?: PickerValue[];
    /** Field names of the items, if they differ from "label", "value" and "children". */
    fieldNames?: Partial<FieldNames>;
    /** Called after a wheel has stopped, and when the selection has to change because of new rows. */
    onChange?: (values: PickerValue[], report: PickerReport<Item>) => void;
    /** Style of the container. Its `height` sets the height of the wheels. */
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
  const selection = getPickerColumnsAndSelection(
    { data, cols, cascade },
    fields,
    defaultValues,
    reported?.indexes ?? [],
  );
  const latest = useRef(selection);

  function report(next: Selection<Item>) {
    latest.current = next;
    setReported(next);
    onChange?.(next.values, { columns: next.columns, items: indexes2Objects(next.columns, next.indexes) });
  }

  const follow = useEffectEvent((next: Selection<Item>) => {
    latest.current = next;
    const isKnown = reported ? isSamePickerSelection(next, reported) : next.indexes.every(index => index < 0);
    if (!isKnown) report(next);
  });
  // Runs before the browser paints, so that dependent columns change together with their parent column.
  useLayoutEffect(() => follow(selection), [selection]);

  function choose(column: number, row: number) {
    // Uses a ref, since two wheels may stop before React has re-rendered.
    const { columns, indexes, values } = latest.current;
    const value = getItemField(columns[column][row], fields.value) as PickerValue;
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
          labels={items.map(item => String(getItemField(item, fields.label) ?? ''))}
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
