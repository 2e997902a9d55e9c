/*
 * Shows the selected members and opens a search screen to change them. The list is owned by the
 * caller: confirming the search and deleting a row both report a complete new list through
 * `onChange`. The defaults describe sending copies, and other operations override them.
 */
import { Text } from '@pelloq/ui-kit/text';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../colors';
import { ApprovalMemberItem2 } from '../../controls/ApprovalMemberItem2';
import { SearchBar } from '../../controls/SearchBar';
import type { ApprovalMember } from '../../records';
import type { ApprovalMemberSearchParams, ApprovalScreenProps } from '../../routes';

/**
 * These limits are handed to the search screen and aren't checked here. The whole `members` object
 * of an operation is spread into the props, so its `missing` text arrives too and is ignored.
 */
type ApprovalMemberSelectorProps = Pick<ApprovalMemberSearchParams, 'multi' | 'max' | 'isByRole' | 'searchType'> & {
  title?: string;
  subTitle?: string;
  value: ApprovalMember[];
  onChange: (members: ApprovalMember[]) => void;
};

export function ApprovalMemberSelector({
  title = '选择抄送人',
  subTitle = '抄送人：',
  value,
  onChange,
  multi = true,
  max,
  isByRole = false,
  searchType = 'cc',
}: ApprovalMemberSelectorProps) {
  const navigation = useNavigation<ApprovalScreenProps<'ApprovalDetailScreen'>['navigation']>();
  // The search starts from the members selected at the moment of the press. `onConfirm` is a
  // function inside the route params, so the params of that screen can't be serialized.
  const search = () =>
    navigation.push('ApprovalMemberSearchScreen', {
      multi,
      max,
      isByRole,
      searchType,
      selectUsers: value,
      onConfirm: onChange,
    });

  // Rows are keyed and deleted by `id`, so an ID may occur once in `value`. A second member with
  // the same ID would disappear together with the first.
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      <SearchBar placeholder="按姓名、账号、手机号搜索" onPress={search} style={styles.search} />
      {value.length > 0 && <Text style={styles.subTitle}>{subTitle}</Text>}
      {value.map(({ id, name, orgName, position }) => (
        <ApprovalMemberItem2
          key={id}
          name={name}
          companyName={orgName}
          job={position}
          onDelete={() => onChange(value.filter(member => member.id !== id))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, borderRadius: 4, backgroundColor: Colors.White },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.Text },
  search: { marginTop: 12 },
  subTitle: { marginTop: 12, fontSize: 14, color: Colors.Label },
});
