import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { ApprovalIcon } from '../icons';
import type { ApprovalMemberSearchParams, ApprovalScreenProps } from '../routes';
import { mergeMembers, type NamedUser } from './flows';

type MemberChipsProps = {
  users: NamedUser[];
  /** Called with the new list when a user is added or removed. Omit to make the list read-only. */
  onChange?: (users: NamedUser[]) => void;
  /** Parameters of the search screen that opens for adding users. */
  search?: Pick<ApprovalMemberSearchParams, 'orgCode' | 'isByRole' | 'roleId' | 'roleName' | 'selectUsers'>;
};

/** Row of selected users. Pressing a user removes them from the selection, and a button adds more users. */
export function MemberChips({ users, onChange, search }: MemberChipsProps) {
  const navigation = useNavigation<ApprovalScreenProps<'ApprovalLaunchFlowScreen'>['navigation']>();

  return (
    <View style={styles.row}>
      {users.map(({ id, name }) => (
        <Touchable
          key={id}
          action="remove"
          disabled={!onChange}
          onPress={() => onChange?.(users.filter(user => user.id !== id))}
          style={styles.chip}
        >
          <Text style={styles.name}>{[name, onChange && 'X'].filter(Boolean).join('   ')}</Text>
        </Touchable>
      ))}
      {onChange && (
        <Touchable
          aria-label="添加"
          onPress={() =>
            navigation.push('ApprovalMemberSearchScreen', {
              ...search,
              onConfirm: members => onChange(mergeMembers(users, members)),
            })
          }
          style={styles.add}
        >
          <ApprovalIcon name="approval-add" size={16} color={Colors.Label} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    maxWidth: '100%',
    minHeight: 32,
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: Colors.Grey,
  },
  name: { fontSize: 14, color: Colors.Text },
  add: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.Border,
    borderRadius: 4,
  },
});
