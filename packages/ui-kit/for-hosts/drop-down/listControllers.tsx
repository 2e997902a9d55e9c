import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, type TextProps } from '../../text';
import { Palette } from '../../theme';
import { Touchable } from '../../touchable';

export type SingleChoiceProps<Value> = {
  data: Value[];
  /** Without it, or where it returns nothing, a row shows the value's text. */
  item?: (value: Value, index: number) => ReactNode;
  onItemSelect?: (row: ReactElement, index: number, value: Value) => void;
};

/** Turns plain values into the rows of a list to choose one from. */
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
  /** The values of each group by its title. */
  data: Record<string, Value[]>;
  /** The content of a group. Without it, or where it returns nothing, the group lists its values. */
  renderItem?: (group: string, index: number) => ReactNode;
  renderChildItem?: (value: Value, index: number) => ReactNode;
  /** For the texts of the values. */
  renderItemProps?: TextProps;
  /** For the titles of the groups. */
  itemTitleProps?: TextProps;
  onItemSelect?: (row: ReactElement, groupIndex: number, index: number, value: Value) => void;
};

/** Turns groups of plain values into the rows of a list, a row for each group. */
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
