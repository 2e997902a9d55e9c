import { Button } from '@pelloq/ui-kit/button';
import { Toast } from '@pelloq/ui-kit/toast';
import { type SelectedEntry, type TreeNode, TreeSelect } from '@pelloq/ui-kit/tree-select';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../look';

type AreaPanelProps = {
  areas: TreeNode[];
  /** The entry that was confirmed last. */
  chosen?: SelectedEntry;
  onConfirm: (entry: SelectedEntry) => void;
  onReset: () => void;
};

export function AreaPanel({ areas, chosen, onConfirm, onReset }: AreaPanelProps) {
  function confirm([entry]: SelectedEntry[]) {
    if (entry) onConfirm(entry);
    else Toast.fail('请选择城市');
  }

  if (areas.length === 0) return null;
  return (
    <View style={styles.panel}>
      <TreeSelect
        data={areas}
        defaultValue={chosen && [chosen]}
        followDefaultValue={false}
        type="single"
        clean
        showCount
        activeColor={Colors.PrimaryColor}
        activeBadgeColor={Colors.PrimaryColor}
        renderFooter={selected => (
          <View style={styles.footer}>
            <Button
              title="重置"
              style={[styles.button, styles.reset]}
              textStyle={[styles.text, styles.resetText]}
              onPress={onReset}
            />
            <Button
              title="确定"
              style={[styles.button, styles.confirm]}
              textStyle={styles.text}
              onPress={() => confirm(selected)}
            />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { height: 500, maxHeight: '80%', backgroundColor: Colors.White },
  footer: { flexDirection: 'row', gap: 12, paddingHorizontal: 14, paddingVertical: 10 },
  button: { flex: 1, height: 40, borderRadius: 4 },
  reset: { borderWidth: 1, borderColor: '#D7D8D9', backgroundColor: Colors.White },
  confirm: { backgroundColor: Colors.PrimaryColor },
  text: { fontSize: 15 },
  resetText: { color: Colors.PrimaryFontColor },
});
