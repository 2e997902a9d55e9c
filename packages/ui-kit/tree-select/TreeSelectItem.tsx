/*
 * Renders one entry of a category as a row with its name and a checkbox. It holds no state: a
 * press hands the entry to the parent, and the outcome comes back as `isSelected`.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { CheckboxIcon } from '../checkbox/CheckboxIcon';
import { Text } from '../text';
import { Palette } from '../theme';
import { Touchable } from '../touchable';
import type { TreeNode } from './tree';

type TreeSelectItemProps = {
  entry: TreeNode;
  isSelected: boolean;
  activeColor: string;
  /**
   * Takes the entry, so that the list can give the same function to all rows. A new function per
   * row would defeat the memo.
   */
  onPress: (entry: TreeNode) => void;
};

/** Memoized, because each press re-renders the list, and a category may contain a thousand entries. */
export const TreeSelectItem = memo(function TreeSelectItem({
  entry,
  isSelected,
  activeColor,
  onPress,
}: TreeSelectItemProps) {
  // A disabled entry is dimmed and announced as disabled, but `disabled` itself isn't set, so the
  // handler has to cope with its presses.
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      aria-disabled={entry.disable}
      onPress={() => onPress(entry)}
      style={[styles.row, entry.disable && styles.disabled]}
    >
      <Text style={[styles.name, { color: isSelected ? activeColor : Palette.Text.Primary }]}>{entry.name}</Text>
      <CheckboxIcon checked={isSelected} iconCheckedColor={activeColor} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  disabled: { opacity: 0.5 },
  name: { flex: 1, paddingVertical: 15 },
});
