import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../icon';
import { Text } from '../text';
import { Palette, useComponentColors } from '../theme';
import { Touchable } from '../touchable';

export type ListCheckBoxProps = {
  /** The labels. */
  data?: string[];
  /** The position chosen at first; -1 for none. */
  initSelectIndex?: number;
  disable?: boolean;
  /** How much of a row is left to see while it is pressed. */
  opacity?: number;
  itemTextColor?: string;
  itemTextDisableColor?: string;
  containerBackgroundColor?: string;
  container?: StyleProp<ViewStyle>;
  onItemSelect?: (label: string) => void;
};

/** One of many, in rows with a tick. */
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
  const [chosen, setChosen] = useState(initSelectIndex);
  const colors = useComponentColors('ListCheckbox', { itemTextColor, itemTextDisableColor, containerBackgroundColor });
  const pressedStyle = { opacity: Math.min(Math.max(opacity, 0), 1) };

  function press(label: string, position: number) {
    setChosen(position);
    onItemSelect?.(label);
  }

  return (
    <View role="radiogroup" style={[{ backgroundColor: colors.containerBackgroundColor }, container]}>
      {data.map((label, position) => (
        <Touchable
          key={position}
          role="radio"
          aria-checked={position === chosen}
          disabled={disable}
          onPress={() => press(label, position)}
          style={[styles.row, position < data.length - 1 && styles.ruled]}
          pressedStyle={pressedStyle}
        >
          <Text style={[styles.label, { color: disable ? colors.itemTextDisableColor : colors.itemTextColor }]}>
            {label}
          </Text>
          {position === chosen && (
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
