/*
 * Displays one user as a card that can be ticked, with the name above four rows of details. It
 * holds no state: the parent passes `checked` and changes it in `onPress`, so a press shows no
 * effect until the parent renders again.
 */
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { ApprovalCheckbox } from '../controls/ApprovalCheckbox';
import type { ApprovalMember } from '../records';

type ApprovalMemberItemProps = ApprovalMember & { checked: boolean; onPress: () => void };

export function ApprovalMemberItem({
  name,
  orgName,
  position,
  loginName,
  mobile,
  checked,
  onPress,
}: ApprovalMemberItemProps) {
  // The titles also serve as React keys, so they must stay unique. A row whose value is missing is
  // still rendered, with `--` as its text.
  const rows = [
    ['组织', orgName],
    ['职位', position],
    ['账号', loginName],
    ['电话', mobile],
  ];

  // The whole card is the checkbox for touch and accessibility.
  return (
    <Touchable role="checkbox" aria-checked={checked} onPress={onPress} style={styles.card}>
      <ApprovalCheckbox checked={checked} style={styles.box} />
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        {rows.map(([title, value]) => (
          <TitleValueRow key={title} title={title} value={value} empty="--" titleStyle={styles.label} />
        ))}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 16, borderRadius: 4, backgroundColor: Colors.White },
  box: { marginTop: 4 },
  texts: { flex: 1, gap: 4 },
  name: { marginBottom: 4, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.Text },
  label: { width: 36, marginRight: 8, color: Colors.Label },
});
