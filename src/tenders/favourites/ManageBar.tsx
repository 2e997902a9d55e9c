/*
 * Renders a bar with a select-all checkbox and a delete button for a list whose selection is kept
 * by the caller. The bar receives two counts, derives both controls from them, and reports presses
 * through callbacks.
 */
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { Text } from '@pelloq/ui-kit/text';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, DivideBorderStyles } from '../../look';

type ManageBarProps = {
  selected: number;
  loaded: number;
  onSelectAll: (isSelected: boolean) => void;
  onDelete: () => void;
};

/**
 * The checkbox is ticked when the counts are equal: 3/3 is ticked, 2/3 isn't. With nothing
 * selected, the delete button is dimmed and disabled, so onDelete isn't called for an empty
 * selection.
 */
export function ManageBar({ selected, loaded, onSelectAll, onDelete }: ManageBarProps) {
  // Added to the bar's own 10 points of padding, so an inset of 34 gives 44 and keeps the controls
  // above the system area.
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.bar, DivideBorderStyles.top, { paddingBottom: bottom + 10 }]}>
      <CheckBox
        checked={selected === loaded}
        onChange={onSelectAll}
        iconCheckedColor={Colors.PrimaryColor}
        label={`全选 ${selected}/${loaded}`}
        labelStyle={styles.label}
      />
      <Pressable
        accessibilityRole="button"
        disabled={selected === 0}
        onPress={onDelete}
        style={[styles.delete, selected === 0 && styles.dimmed]}
      >
        <Text style={styles.deleteText}>删除 </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 10,
    paddingHorizontal: 16,
    backgroundColor: Colors.White,
  },
  label: { fontSize: 14, color: Colors.PrimaryFontColor },
  delete: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 108,
    height: 38,
    borderRadius: 4,
    backgroundColor: Colors.PrimaryColor,
  },
  dimmed: { opacity: 0.4 },
  deleteText: { fontSize: 14, color: Colors.White },
});
