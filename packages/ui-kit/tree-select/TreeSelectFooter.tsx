import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../text';
import { Palette } from '../theme';
import { useTreeSelectState } from './state';

export function TreeSelectFooter() {
  const { handleConfirm, onConfirm, onCancel } = useTreeSelectState();

  return (
    <View style={styles.row}>
      <Pressable role="button" onPress={() => onCancel?.()} style={[styles.button, styles.cancel]}>
        <Text style={styles.cancelText}>取消</Text>
      </Pressable>
      <Pressable role="button" onPress={() => onConfirm?.(handleConfirm())} style={[styles.button, styles.confirm]}>
        <Text style={styles.confirmText}>确认</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 42 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  cancel: { backgroundColor: Palette.Theme.White },
  cancelText: { color: Palette.Text.Normal },
  confirm: { backgroundColor: Palette.Theme.Primary },
  confirmText: { color: '#fff' },
});
