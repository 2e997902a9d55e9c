import { Fragment } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Divider } from '../divider';
import { Text } from '../text';
import { Palette } from '../theme';
import { Cell, type CellProps } from './Cell';

export type ListCellProps = {
  dataSource: CellProps[];
  keyExtractor?: (item: CellProps, index: number) => string | number;
  /** Renders the list as a card with rounded corners. */
  card?: boolean;
  /** Shows a divider above and below the list. Ignored for a card. */
  border?: boolean;
  /** Shows dividers between the cells. */
  divider?: boolean;
  /** Left and right margins of the dividers between the cells. */
  offSet?: { left?: number; right?: number };
  style?: StyleProp<ViewStyle>;
};

/** List of cells with optional dividers. */
export function ListCell({
  dataSource,
  keyExtractor = (_, index) => index,
  card = false,
  border = false,
  divider = true,
  offSet,
  style,
}: ListCellProps) {
  const rule = border && !card ? <Divider /> : null;

  return (
    <>
      {rule}
      <View style={[styles.block, card && styles.card, style]}>
        {dataSource.map((item, index) => (
          <Fragment key={keyExtractor(item, index)}>
            <Cell {...item} style={card && styles.cardCell} />
            {divider && index < dataSource.length - 1 && (
              <Divider style={{ marginLeft: offSet?.left, marginRight: offSet?.right }} />
            )}
          </Fragment>
        ))}
      </View>
      {rule}
    </>
  );
}

type CellGroup = { title: string; listProps: ListCellProps };

export type ListCellGroupProps = {
  dataSource: CellGroup[];
  keyExtractor?: (item: CellGroup, index: number) => string | number;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/** Several lists of cells, each below its own title. */
export function ListCellGroup({
  dataSource,
  keyExtractor = (_, index) => index,
  style,
  titleStyle,
}: ListCellGroupProps) {
  return (
    <View style={[styles.group, style]}>
      {dataSource.map((item, index) => (
        <Fragment key={keyExtractor(item, index)}>
          <Text style={[styles.groupTitle, titleStyle]}>{item.title}</Text>
          <ListCell {...item.listProps} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: Palette.Theme.White },
  card: { padding: 2, borderRadius: 8 },
  cardCell: { marginHorizontal: -2 },
  group: { backgroundColor: Palette.Ribs.Background },
  groupTitle: {
    paddingHorizontal: 15,
    paddingTop: 15,
    paddingBottom: 5,
    fontSize: 15,
    lineHeight: 21,
    color: Palette.Text.Subordinate,
  },
});
