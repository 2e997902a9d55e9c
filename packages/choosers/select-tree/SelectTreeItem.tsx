/*
 * Renders one selectable row of a tree with two press targets: the title area, which acts as a
 * checkbox, and an optional icon that leads to the children. The row keeps no state. It reports
 * the wanted state through `onCheckedChange`, and its look changes when the parent passes a new
 * `isChecked`.
 */
import { Colors } from '@pelloq/look';
import { LeaseIcon } from '@pelloq/look/icons';
import { colorToRGBA } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

export type SelectTreeItemColors = {
  /** Color of a checked row. */
  primaryColor?: string;
  itemFontColor?: string;
  /** Color of a row that can't be checked. */
  disabledColor?: string;
};

export type SelectTreeItemProps = SelectTreeItemColors & {
  title: string;
  isChecked: boolean;
  /**
   * Receives the state to change to, the opposite of `isChecked`: pressing a checked row passes
   * `false`.
   */
  onCheckedChange: (checked: boolean) => void;
  /**
   * Blocks the title area but not the icon, so the children of a row that can't be checked can
   * still be opened.
   */
  disabledSelect?: boolean;
  /** Number of checked children. */
  selectedChild?: number;
  showRightIcon?: boolean;
  /** Icon for showing the children: an element, or the name of a `LeaseIcon`. */
  rightIcon?: ReactNode;
  rightIconPress?: () => void;
  /**
   * Applied after the computed color, so a `color` in it wins over the checked and disabled
   * colors.
   */
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** Row of a selection tree. Pressing the title checks it; the icon on the right shows its children. */
export function SelectTreeItem({
  title,
  isChecked,
  onCheckedChange,
  disabledSelect = false,
  selectedChild = 0,
  showRightIcon = false,
  rightIcon,
  rightIconPress,
  primaryColor,
  itemFontColor = Palette.Text.Primary,
  disabledColor = Palette.Text.Subordinate,
  titleStyle,
  style,
}: SelectTreeItemProps) {
  // Has its default here and not in the parameter list, because the icon has a different fallback:
  // without `primaryColor`, it uses `Colors.InfoColor`.
  const checkedColor = primaryColor ?? Colors.PrimaryColor;
  // Disabled comes first: a row that is both checked and disabled gets `disabledColor`, though
  // `aria-checked` still reports it as checked.
  const color = disabledSelect ? disabledColor : isChecked ? checkedColor : itemFontColor;

  return (
    <View style={[styles.row, style]}>
      <Touchable
        role="checkbox"
        aria-checked={isChecked}
        disabled={disabledSelect}
        onPress={() => onCheckedChange(!isChecked)}
        style={styles.titleArea}
      >
        <Text numberOfLines={2} style={[styles.title, { color }, titleStyle]}>
          {title}
        </Text>
        {selectedChild > 0 && <Text style={styles.count}>{`已选${selectedChild}项`}</Text>}
      </Touchable>
      {showRightIcon && (
        <Touchable aria-label={`展开${title}`} hitSlop={16} onPress={rightIconPress}>
          {typeof rightIcon === 'string' ? (
            <LeaseIcon name={rightIcon} size={23} color={primaryColor ?? Colors.InfoColor} />
          ) : (
            rightIcon
          )}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.Ribs.Divider,
    backgroundColor: Colors.White,
  },
  titleArea: { flex: 1, flexDirection: 'row', alignItems: 'center', height: '100%', marginRight: 16 },
  title: { flexShrink: 1, fontSize: 16 },
  count: {
    marginLeft: 10,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 2,
    fontSize: 12,
    color: Palette.Text.Link,
    backgroundColor: colorToRGBA(Colors.InfoColor, 0.1),
  },
});
