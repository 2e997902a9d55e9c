/*
 * Builds tables from cells, either row by row or column by column. The plural components split the
 * data into single rows or columns, and these split it into cells, each picking its sizes from the
 * arrays by index. Props that a level doesn't use itself are passed down, which is how the border
 * style that `Table` clones into its children reaches the cells. Without `data`, rows and columns
 * render nothing, while a cell stays as an empty box.
 */
import { isValidElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text, type TextProps } from '../text';
import { type BorderStyle, parseBorderStyle } from './borderStyle';
import { getRowWidth, type Size, sum, toDimensionValue } from './size';

/** Props that rows and columns pass on to their cells. */
type CellProps = Omit<TextProps, 'style' | 'children'> & {
  textStyle?: StyleProp<TextStyle>;
  borderStyle?: BorderStyle;
};

export type TabCellProps = CellProps & {
  /** Content of the cell. An element is rendered as it is, anything else as a string. */
  data?: unknown;
  width?: Size;
  height?: Size;
  flex?: number;
  style?: StyleProp<ViewStyle>;
};

/** Table cell with a top and a right border. The left and the bottom border belong to the surrounding `Table`. */
export function TabCell({ data, width, height, flex, style, textStyle, borderStyle, ...text }: TabCellProps) {
  const border = parseBorderStyle(borderStyle);
  // A size of 0 or an invalid one becomes undefined and leaves the dimension to the layout: '100'
  // gives 100, '25%' stays as it is, NaN is dropped.
  const size: ViewStyle = { width: toDimensionValue(width), height: toDimensionValue(height), flex: flex || undefined };
  // Such a cell gets `flex: 1` and shares the free space with others of its kind. Any `style`
  // object turns this off, even one that sets no size.
  const hasNoSize = !size.width && !size.height && !size.flex && !style;

  return (
    <View
      style={[
        styles.cell,
        { borderTopWidth: border.top, borderRightWidth: border.right, borderColor: borderStyle?.borderColor ?? '#000' },
        size,
        hasNoSize && styles.free,
        style,
      ]}
    >
      {isValidElement(data) ? (
        data
      ) : (
        <Text {...text} style={[textStyle, styles.text]}>
          {String(data ?? '')}
        </Text>
      )}
    </View>
  );
}

export type TabRowProps = CellProps & {
  data?: readonly unknown[];
  widthArr?: readonly Size[];
  flexArr?: readonly number[];
  height?: Size;
  style?: StyleProp<ViewStyle>;
  /**
   * Called with the position of the cell in its row. The result comes after `textStyle` and
   * therefore wins over it.
   */
  rowTextStyle?: (cell: number) => StyleProp<TextStyle>;
};

export function TabRow({
  data,
  widthArr = [],
  flexArr = [],
  height,
  style,
  textStyle,
  rowTextStyle,
  ...cell
}: TabRowProps) {
  if (!data) return null;

  // The row is as wide as its columns together: `[28, 195]` gives 223. If one width is a
  // percentage or invalid, no width is set, because the sum can't be known here.
  return (
    <View
      style={[
        styles.row,
        // Only rows with a fixed height are clipped. Clipping hundreds of rows would slow down scrolling.
        height !== undefined && styles.clipped,
        { width: getRowWidth(widthArr), height: toDimensionValue(height) },
        style,
      ]}
    >
      {data.map((item, index) => (
        <TabCell
          key={index}
          {...cell}
          data={item}
          width={widthArr[index]}
          height={height}
          flex={flexArr[index]}
          textStyle={[textStyle, rowTextStyle?.(index)]}
        />
      ))}
    </View>
  );
}

export type TabRowsProps = Omit<TabRowProps, 'data' | 'height'> & {
  data?: readonly (readonly unknown[])[];
  heightArr?: readonly Size[];
};

/**
 * `style` goes to each row and not to the container. A row without an entry in `heightArr` grows
 * with its content and isn't clipped.
 */
export function TabRows({ data, style, widthArr = [], heightArr = [], flexArr = [], ...row }: TabRowsProps) {
  if (!data) return null;

  // The container takes the sum of the flex values, so `[1, 2]` gives it a flex of 3. An empty
  // list leaves it without flex.
  return (
    <View style={{ flex: sum(flexArr) || undefined, width: getRowWidth(widthArr) }}>
      {data.map((items, index) => (
        <TabRow
          key={index}
          {...row}
          data={items}
          widthArr={widthArr}
          flexArr={flexArr}
          height={heightArr[index]}
          style={style}
        />
      ))}
    </View>
  );
}

export type TabColProps = CellProps & {
  data?: readonly unknown[];
  width?: Size;
  flex?: number;
  heightArr?: readonly Size[];
  style?: StyleProp<ViewStyle>;
};

export function TabCol({ data, style, width, heightArr = [], flex, ...cell }: TabColProps) {
  if (!data) return null;

  // `flex` is set on the column alone. Its cells are stacked, so there it would act on their
  // heights and compete with `heightArr`.
  return (
    <View style={[{ width: toDimensionValue(width), flex: flex || undefined }, style]}>
      {data.map((item, index) => (
        <TabCell key={index} {...cell} data={item} width={width} height={heightArr[index]} />
      ))}
    </View>
  );
}

export type TabColsProps = Omit<TabColProps, 'data' | 'width' | 'flex'> & {
  data?: readonly (readonly unknown[])[];
  widthArr?: readonly Size[];
  flexArr?: readonly number[];
};

/**
 * As in `TabRows`, `style` applies to the single parts, here to each column, and not to the
 * container.
 */
export function TabCols({ data, style, widthArr = [], flexArr = [], ...column }: TabColsProps) {
  if (!data) return null;

  return (
    <View style={[styles.columns, { width: getRowWidth(widthArr) }]}>
      {data.map((items, index) => (
        <TabCol key={index} {...column} data={items} width={widthArr[index]} flex={flexArr[index]} style={style} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { justifyContent: 'center' },
  free: { flex: 1 },
  text: { backgroundColor: 'transparent' },
  row: { flexDirection: 'row' },
  clipped: { overflow: 'hidden' },
  columns: { flexDirection: 'row' },
});
