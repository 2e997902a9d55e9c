/*
 * Renders the state of a checkbox as a plain icon with no press handler, so the surrounding row
 * has to handle presses and pass the new `checked` value back in. Nothing is stored here.
 */
import { Icon } from '../icon';
import { useComponentColors } from '../theme';

export type CheckboxIconProps = {
  checked?: boolean;
  disabled?: boolean;
  shape?: 'round' | 'square';
  size?: number;
  iconCheckedColor?: string;
  iconUnCheckedColor?: string;
  iconDisableColor?: string;
  testID?: string;
};

/** Icon of a checkbox that can't be pressed by itself. Used in rows that are pressable as a whole. */
export function CheckboxIcon({
  checked = false,
  disabled = false,
  shape = 'round',
  size = 20,
  testID,
  ...ownColors
}: CheckboxIconProps) {
  const colors = useComponentColors('Checkbox', ownColors);
  // Applies only while enabled. The disabled color takes precedence in the JSX, whether the box is
  // checked or not.
  const enabledColor = checked ? colors.iconCheckedColor : colors.iconUnCheckedColor;

  return (
    <Icon
      name={getIconName(checked, disabled, shape)}
      size={size}
      color={disabled ? colors.iconDisableColor : enabledColor}
      testID={testID}
    />
  );
}

/**
 * With `disabled` set, a checked square still gives iccamera_checkBox_square_selected, because the
 * checked case returns first.
 */
function getIconName(checked: boolean, disabled: boolean, shape: 'round' | 'square') {
  const isRound = shape === 'round';
  if (checked) return isRound ? 'icgeneral_checkBox_Disable' : 'iccamera_checkBox_square_selected';
  if (disabled) return 'icgeneral_checkBox_Normal';
  return isRound ? 'iccamera_checkBox' : 'iccamera_checkBox_square';
}
