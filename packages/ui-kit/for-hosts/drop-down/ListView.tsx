/*
 * Renders values as a scrollable list as wide as the window, with the row content supplied by the
 * caller and the background taken from the drop-down theme colours.
 */
import type { ReactNode } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import { listScrollComponentProps } from '../../scroll-view';
import { useComponentColors } from '../../theme';

export type ListProps<Value> = {
  data: Value[];
  item: (value: Value, index: number) => ReactNode;
};

/**
 * Keys include the index, so duplicate values still get distinct keys.
 */
export function ListView<Value>({ data, item }: ListProps<Value>) {
  const { width } = useWindowDimensions();
  const { itemBgColor } = useComponentColors('DropDown');

  return (
    <FlatList
      {...listScrollComponentProps}
      style={{ width, backgroundColor: itemBgColor }}
      data={data}
      keyExtractor={(value, index) => `${index} ${value}`}
      renderItem={({ item: value, index }) => <>{item(value, index)}</>}
    />
  );
}
