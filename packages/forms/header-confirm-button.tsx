import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';

type HeaderConfirmButtonProps = {
  /** Dims the button while the action is pending. */
  isBusy?: boolean;
  /** Disables the button. Defaults to `isBusy`. */
  isLocked?: boolean;
  onPress: () => void;
};

/** Confirm button on the right side of the header of an edit screen. */
export const HeaderConfirmButton = ({ isBusy = false, isLocked = isBusy, onPress }: HeaderConfirmButtonProps) => (
  <Touchable disabled={isLocked} hitSlop={8} onPress={onPress} style={[styles.button, isBusy && styles.busy]}>
    <Text style={styles.label}>确定</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    width: 48,
    height: 28,
    marginRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.PrimaryColor,
  },
  busy: { opacity: 0.5 },
  label: { fontSize: 14, color: Colors.White },
});
