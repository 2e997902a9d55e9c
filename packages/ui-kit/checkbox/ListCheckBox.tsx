/*
 * Renders labels as rows of which at most one is selected, and keeps that selection in its own
 * state. A press stores the row's index, which moves the check mark on the next render, and then
 * reports the row's label to the caller.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../icon';
import { Text } from '../text';
import { Palette, useComponentColors } from '../theme';
import { Touchable } from '../touchable';

export type ListCheckBoxProps = {
  /** Labels of the rows. */
  data?: string[];
  /** Index of the initially selected row, or -1 for none. */
  initSelectIndex?: number;
  disable?: boolean;
  /** Opacity of a row while it is pressed. */
  opacity?: number;
  itemTextColor?: string;
  itemTextDisableColor?: string;
  containerBackgroundColor?: string;
  container?: StyleProp<ViewStyle>;
  /**
   * Receives the label, not the index, so rows with equal labels look the same to the caller. It
   * also runs when the selected row is pressed again.
   */
  onItemSelect?: (label: string) => void;
};

/** Radio group rendered as a list, with a check mark on the selected row. */
export function ListCheckBox({
  data = [],
  initSelectIndex = -1,
  disable = false,
  opacity = 0.9,
  itemTextColor,
  itemTextDisableColor,
  containerBackgroundColor,
  container,
  onItemSelect,
}: ListCheckBoxProps) {
  // The prop is read on the first render only; changing it later doesn't move the selection. Any
  // index outside `data`, such as -1, matches no row.
  const [selectedIndex, setSelectedIndex] = useState(initSelectIndex);
  const colors = useComponentColors('ListCheckbox', { itemTextColor, itemTextDisableColor, containerBackgroundColor });
  // Clamps the opacity to the range from 0 to 1: 1.5 becomes 1 and -0.2 becomes 0.
  const pressedStyle = { opacity: Math.min(Math.max(opacity, 0), 1) };

  function press(label: string, index: number) {
    setSelectedIndex(index);
    onItemSelect?.(label);
  }

  return (
    <View role="radiogroup" style={[{ backgroundColor: colors.containerBackgroundColor }, container]}>
      {data.map((label, index) => (
        <Touchable
          key={index}
          role="radio"
          aria-checked={index === selectedIndex}
          disabled={disable}
          onPress={() => press(label, index)}
          style={[styles.row, index < data.length - 1 && styles.ruled]}
          pressedStyle={pressedStyle}
        >
          <Text style={[styles.label, { color: disable ? colors.itemTextDisableColor : colors.itemTextColor }]}>
            {label}
          </Text>
          {index === selectedIndex && (
            <Icon
              name="icgeneral_selected"
              size={20}
              color={disable ? Palette.Text.Subordinate : Palette.Theme.Primary}
            />
          )}
        </Touchable>
      ))}
    </View>
  );
}

/**
 * `ruled` draws the line below a row and is left off the last one: of three rows, those at 0 and 1
 * get it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 17,
  },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Palette.Ribs.Divider },
  label: { flexShrink: 1, fontSize: 16, lineHeight: 24 },
});
