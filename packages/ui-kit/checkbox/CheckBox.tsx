/*
 * Renders a checkbox icon with an optional label on either side, both inside one touchable, so a
 * press on the label toggles it too. It keeps no state: a press reports the opposite of `checked`,
 * and the mark changes only when the parent passes the new value back. Props not used here go on
 * to the icon.
 */
import { type Insets, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '../text';
import { useComponentColors } from '../theme';
import { Touchable } from '../touchable';
import { CheckboxIcon, type CheckboxIconProps } from './CheckboxIcon';

/**
 * The icon's `testID` is left out because it is set through `testIDs.icon`.
 */
export type CheckBoxProps = Omit<CheckboxIconProps, 'testID'> & {
  label?: string;
  /** Accessibility label, for a checkbox whose visible label is rendered elsewhere. */
  'aria-label'?: string;
  labelPosition?: 'left' | 'right';
  /** Called with the new state after a press. Without it the checkbox is disabled. */
  onChange?: (checked: boolean) => void;
  labelColor?: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  hitSlop?: number | Insets;
  testIDs?: { touchableView?: string; labelText?: string; icon?: string };
};

export function CheckBox({
  checked = false,
  disabled = false,
  label,
  'aria-label': accessibilityLabel,
  labelPosition = 'right',
  onChange,
  labelColor,
  labelStyle,
  style,
  hitSlop = 12,
  testIDs,
  ...mark
}: CheckBoxProps) {
  // The theme color is placed before `labelStyle`, so a color in that style wins.
  const colors = useComponentColors('Checkbox', { labelColor });
  const isLeft = labelPosition === 'left';
  // An empty label yields no text element, and thus no stray margin beside the icon.
  const text = label ? (
    <Text
      testID={testIDs?.labelText}
      style={[styles.label, isLeft && styles.leftLabel, { color: colors.labelColor }, labelStyle]}
    >
      {label}
    </Text>
  ) : null;

  // Without `onChange` the touchable is disabled, but the icon is told only about `disabled`, so
  // it is not marked as disabled for that reason.
  return (
    <Touchable
      role="checkbox"
      aria-label={accessibilityLabel}
      aria-checked={checked}
      disabled={disabled || !onChange}
      hitSlop={hitSlop}
      onPress={() => onChange?.(!checked)}
      style={[styles.row, style]}
      testID={testIDs?.touchableView}
    >
      {isLeft && text}
      <CheckboxIcon {...mark} checked={checked} disabled={disabled} testID={testIDs?.icon} />
      {!isLeft && text}
    </Touchable>
  );
}

/**
 * The row's maximum width and the label's `flexShrink` work together: a long label wraps within
 * the parent instead of running past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  label: { flexShrink: 1, minWidth: 0, marginLeft: 8, fontSize: 16 },
  leftLabel: { marginRight: 10 },
});
