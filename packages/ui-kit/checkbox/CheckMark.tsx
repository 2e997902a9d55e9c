/*
 * Draws a check mark without a press handler of its own. The two flags and the shape select an
 * icon name, while the flags alone select one of three colors obtained through the theme hook.
 */
import { Icon } from '../icon';
import { useComponentColors } from '../theme';

export type CheckMarkProps = {
  checked?: boolean;
  disabled?: boolean;
  shape?: 'round' | 'square';
  size?: number;
  iconCheckedColor?: string;
  iconUnCheckedColor?: string;
  iconDisableColor?: string;
  testID?: string;
};

/** The picture of a check box, for a row that is one as a whole. */
export function CheckMark({
  checked = false,
  disabled = false,
  shape = 'round',
  size = 20,
  testID,
  ...ownColors
}: CheckMarkProps) {
  const colors = useComponentColors('Checkbox', ownColors);
  const enabledColor = checked ? colors.iconCheckedColor : colors.iconUnCheckedColor;

  return (
    <Icon
      name={iconName(checked, disabled, shape)}
      size={size}
      color={disabled ? colors.iconDisableColor : enabledColor}
      testID={testID}
    />
  );
}

/**
 * Order matters: `checked` is tested before `disabled`, so a mark that is both keeps its checked
 * icon and differs only in color.
 */
function iconName(checked: boolean, disabled: boolean, shape: 'round' | 'square') {
  const isRound = shape === 'round';
  if (checked) return isRound ? 'icgeneral_checkBox_Disable' : 'iccamera_checkBox_square_selected';
  if (disabled) return 'icgeneral_checkBox_Normal';
  return isRound ? 'iccamera_checkBox' : 'iccamera_checkBox_square';
}
