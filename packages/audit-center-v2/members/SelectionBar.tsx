/*
 * Displays the number and names of the selected members at the bottom of the screen, beside the
 * confirm button. It holds no state: pressing the summary calls `onOpen`, the button calls
 * `onConfirm`, and the parent decides what happens.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { ApprovalIcon } from '../icons';
import type { ApprovalMember } from '../records';

type SelectionBarProps = {
  members: ApprovalMember[];
  /** Text to display while no one is selected. */
  hint: string;
  onOpen: () => void;
  /**
   * Can also be called while no one is selected, because the button stays enabled.
   */
  onConfirm: () => void;
};

export function SelectionBar({ members, hint, onOpen, onConfirm }: SelectionBarProps) {
  // The names are joined with spaces and cut to one line, so members `A` and `B` give `A B`. No
  // members give an empty string, which is falsy, so the hint is displayed instead.
  return (
    <BottomActionBar>
      <Touchable onPress={onOpen} style={styles.selection}>
        <View style={styles.head}>
          <Text style={styles.title}>
            已选择 <Text style={styles.count}>{members.length}</Text> 人
          </Text>
          <ApprovalIcon name="approval-arrow-right" size={12} color={Colors.Label} />
        </View>
        <Text numberOfLines={1} style={styles.names}>
          {members.map(({ name }) => name).join(' ') || hint}
        </Text>
      </Touchable>
      <AppButton text="确认" onPress={onConfirm} style={styles.confirm} />
    </BottomActionBar>
  );
}

const styles = StyleSheet.create({
  selection: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { fontSize: 14, color: Colors.Text },
  count: { fontWeight: 'bold', color: Colors.PrimaryColor },
  names: { fontSize: 12, color: Colors.Label },
  confirm: { flex: 0, flexBasis: 96 },
});
