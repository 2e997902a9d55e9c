import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, type TextProps } from '../../text';
import { Palette } from '../../theme';
import { Touchable } from '../../touchable';

export type SingleChoiceProps<Value> = {
  data: Value[];
  /** Renders a row. If omitted or if it returns nothing, the row shows the value as a string. */
  item?: (value: Value, index: number) => ReactNode;
  onItemSelect?: (row: ReactElement, index: number, value: Value) => void;
};

/** Creates the props of a list in which one value can be selected. */
export function ListController<Value, Props extends object>(props: Props & SingleChoiceProps<Value>) {
  return {
    ...props,
    item: (value: Value, index: number) => {
      const row = <>{props.item?.(value, index) || <ValueText value={value} />}</>;
      return <Touchable onPress={() => props.onItemSelect?.(row, index, value)}>{row}</Touchable>;
    },
  };
}

export type GroupedChoiceProps<Value> = {
  /** Values of each group, by group title. */
  data: Record<string, Value[]>;
  /** Renders the content of a group. If omitted or if it returns nothing, the group lists its values. */
  renderItem?: (group: string, index: number) => ReactNode;
  renderChildItem?: (value: Value, index: number) => ReactNode;
  /** Props of the text that shows a value. */
  renderItemProps?: TextProps;
  /** Props of the group titles. */
  itemTitleProps?: TextProps;
  onItemSelect?: (row: ReactElement, groupIndex: number, index: number, value: Value) => void;
};

/** Creates the props of a list with one row per group of values. */
export function MutilpleChooseListController<Value, Props extends object>(props: Props & GroupedChoiceProps<Value>) {
  const { data, renderItem, renderChildItem, renderItemProps, itemTitleProps, onItemSelect } = props;

  const renderValue = (value: Value, index: number, groupIndex: number) => {
    const row = <>{renderChildItem?.(value, index) || <ValueText {...renderItemProps} value={value} />}</>;
    return (
      <Touchable key={index} onPress={() => onItemSelect?.(row, groupIndex, index, value)}>
        {row}
      </Touchable>
    );
  };

  return {
    ...props,
    data: Object.keys(data),
    item: (group: string, groupIndex: number) => (
      <View>
        <Text {...itemTitleProps} style={[styles.group, itemTitleProps?.style]}>
          {group}
        </Text>
        {renderItem?.(group, groupIndex) || data[group].map((value, index) => renderValue(value, index, groupIndex))}
      </View>
    ),
  };
}

function ValueText({ value, style, ...props }: TextProps & { value: unknown }) {
  return (
    <Text {...props} style={[styles.value, style]}>
      {String(value)}
    </Text>
  );
}

const styles = StyleSheet.create({
  value: { paddingHorizontal: 16, paddingVertical: 13, fontSize: 16, color: Palette.Text.Primary },
  group: { paddingHorizontal: 16, paddingTop: 13, paddingBottom: 5, fontSize: 13, color: Palette.Text.Subordinate },
});
