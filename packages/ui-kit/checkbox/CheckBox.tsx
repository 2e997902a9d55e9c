import { type Insets, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Icon } from '../icon';
import { Text } from '../text';
import { useComponentColors } from '../theme';
import { Touchable } from '../touchable';

export type CheckBoxProps = {
  checked?: boolean;
  disabled?: boolean;
  shape?: 'round' | 'square';
  label?: string;
  /** What a screen reader says where the label stands outside of the box. */
  'aria-label'?: string;
  labelPosition?: 'left' | 'right';
  /** Called with the state that a press asks for; without it the box can't be pressed. */
  onChange?: (checked: boolean) => void;
  size?: number;
  iconCheckedColor?: string;
  iconUnCheckedColor?: string;
  iconDisableColor?: string;
  labelColor?: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  hitSlop?: number | Insets;
  testIDs?: { touchableView?: string; labelText?: string; icon?: string };
};

export function CheckBox({
  checked = false,
  disabled = false,
  shape = 'round',
  label,
  'aria-label': spokenLabel,
  labelPosition = 'right',
  onChange,
  size = 20,
  iconCheckedColor,
  iconUnCheckedColor,
  iconDisableColor,
  labelColor,
  labelStyle,
  style,
  hitSlop = 12,
  testIDs,
}: CheckBoxProps) {
  const colors = useComponentColors('Checkbox', { iconCheckedColor, iconUnCheckedColor, iconDisableColor, labelColor });
  const isLeft = labelPosition === 'left';
  const enabledColor = checked ? colors.iconCheckedColor : colors.iconUnCheckedColor;
  const text = label ? (
    <Text
      testID={testIDs?.labelText}
      style={[styles.label, isLeft && styles.leftLabel, { color: colors.labelColor }, labelStyle]}
    >
      {label}
    </Text>
  ) : null;

  return (
    <Touchable
      role="checkbox"
      aria-label={spokenLabel}
      aria-checked={checked}
      disabled={disabled || !onChange}
      hitSlop={hitSlop}
      onPress={() => onChange?.(!checked)}
      style={[styles.row, style]}
      testID={testIDs?.touchableView}
    >
      {isLeft && text}
      <Icon
        name={iconName(checked, disabled, shape)}
        size={size}
        color={disabled ? colors.iconDisableColor : enabledColor}
        testID={testIDs?.icon}
      />
      {!isLeft && text}
    </Touchable>
  );
}

function iconName(checked: boolean, disabled: boolean, shape: 'round' | 'square') {
  const isRound = shape === 'round';
  if (checked) return isRound ? 'icgeneral_checkBox_Disable' : 'iccamera_checkBox_square_selected';
  if (disabled) return 'icgeneral_checkBox_Normal';
  return isRound ? 'iccamera_checkBox' : 'iccamera_checkBox_square';
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  label: { flexShrink: 1, minWidth: 0, marginLeft: 8, fontSize: 16 },
  leftLabel: { marginRight: 10 },
});
