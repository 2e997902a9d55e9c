import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../colors';
import { ApprovalIcon } from '../icons';
import type { ApprovalMember } from '../records';

type SelectionBarProps = {
  members: ApprovalMember[];
  /** Shown while nobody is chosen. */
  hint: string;
  onOpen: () => void;
  onConfirm: () => void;
};

export function SelectionBar({ members, hint, onOpen, onConfirm }: SelectionBarProps) {
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.bar, { paddingBottom: 10 + bottom }]}>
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
      <Touchable onPress={onConfirm} style={styles.confirm}>
        <Text style={styles.confirmTitle}>确认</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingTop: 10,
    paddingHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.DivideBorderColor,
    backgroundColor: Colors.White,
  },
  selection: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { fontSize: 14, color: Colors.Text },
  count: { fontWeight: 'bold', color: Colors.PrimaryColor },
  names: { fontSize: 12, color: Colors.Label },
  confirm: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 96,
    height: 40,
    borderRadius: 4,
    backgroundColor: Colors.PrimaryColor,
  },
  confirmTitle: { fontSize: 16, fontWeight: 'bold', color: Colors.White },
});
