/*
 * Renders the cancel and confirm buttons of a tree select. It takes no props: the selection and
 * both callbacks come from the context, so it belongs inside a `TreeSelectProvider`.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../text';
import { Palette } from '../theme';
import { Touchable } from '../touchable';
import { useTreeSelectState } from './state';

export function TreeSelectFooter() {
  const { handleConfirm, onConfirm, onCancel } = useTreeSelectState();

  // The result is computed at the moment of the press and handed to `onConfirm`. Cancelling passes
  // nothing on and doesn't reset the selection here.
  return (
    <View style={styles.row}>
      <Touchable onPress={() => onCancel?.()} style={[styles.button, styles.cancel]}>
        <Text style={styles.cancelText}>取消</Text>
      </Touchable>
      <Touchable onPress={() => onConfirm?.(handleConfirm())} style={[styles.button, styles.confirm]}>
        <Text style={styles.confirmText}>确认</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 42 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  cancel: { backgroundColor: Palette.Theme.White },
  cancelText: { color: Palette.Text.Normal },
  confirm: { backgroundColor: Palette.Theme.Primary },
  confirmText: { color: Palette.Theme.White },
});
