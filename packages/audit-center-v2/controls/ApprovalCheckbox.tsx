/*
 * Draws a small box from two independent flags and holds no state, so it changes only when the
 * parent passes new props.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../colors';
import { ApprovalIcon } from '../icons';

type ApprovalCheckboxProps = { checked?: boolean; disable?: boolean; style?: StyleProp<ViewStyle> };

/** Checkbox that only displays its state. The row around it handles presses. */
export function ApprovalCheckbox({ checked = false, disable = false, style }: ApprovalCheckboxProps) {
  // Later styles win. A box that is both checked and disabled keeps the primary border and the
  // white check mark but gets the disabled background, and the caller's `style` can override all
  // of it.
  return (
    <View style={[styles.box, checked && styles.checked, disable && styles.disabled, style]}>
      {checked && <ApprovalIcon name="approval-check" size={10} color={Colors.White} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 14,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.Border,
    borderRadius: 2,
    backgroundColor: Colors.White,
  },
  checked: { borderColor: Colors.PrimaryColor, backgroundColor: Colors.PrimaryColor },
  disabled: { backgroundColor: Colors.Border },
});
