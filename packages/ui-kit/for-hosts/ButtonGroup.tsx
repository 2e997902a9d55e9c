/*
 * Lays out buttons in one row, built from a list of button props. The buttons grow to fill the
 * row, and with `round` they join into a single bar.
 */
import type { Key } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BaseButton, type BaseButtonProps } from '../button';

/**
 * The props of an item are spread after those of the group. An item with its own `style` therefore
 * loses the growing and the joined corners.
 */
export type ButtonGroupProps = {
  /** Props of each button. */
  dataSource: BaseButtonProps[];
  style?: StyleProp<ViewStyle>;
  /**
   * Without it, the index is the key, so a button's state stays with its position when the list is
   * reordered.
   */
  keyExtractor?: (item: BaseButtonProps, index: number) => Key;
  /** Joins the buttons into one bar with rounded ends. */
  round?: boolean;
};

/**
 * The row direction is applied after `style`, so a caller can't turn the group into a column.
 */
export function ButtonGroup({ dataSource, style, keyExtractor, round = false }: ButtonGroupProps) {
  const last = dataSource.length - 1;

  return (
    <View style={[style, styles.row]}>
      {dataSource.map((item, index) => (
        <BaseButton
          key={keyExtractor?.(item, index) ?? index}
          style={[styles.button, round && joinedCorners(index === 0, index === last)]}
          {...item}
        />
      ))}
    </View>
  );
}

/**
 * Rounds just the outer ends: of three buttons, the first gets 999 on the left, the second 0
 * everywhere and the third 999 on the right. A single button is both first and last and is rounded
 * on both sides. The zero margin closes gaps between neighbors.
 */
function joinedCorners(isFirst: boolean, isLast: boolean): ViewStyle {
  const left = isFirst ? 999 : 0;
  const right = isLast ? 999 : 0;
  return {
    borderTopLeftRadius: left,
    borderBottomLeftRadius: left,
    borderTopRightRadius: right,
    borderBottomRightRadius: right,
    marginHorizontal: 0,
  };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { flexGrow: 1 },
});
