/*
 * Displays one member as a card, with a shared heading for name and role, optional lines below it
 * and a button in the top right corner. It removes nothing itself: the owner of the selection has
 * to drop the member in `onDelete`.
 */
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { MemberHeading } from './MemberHeading';

type ApprovalMemberItem2Props = {
  name: string;
  roleName?: string;
  companyName?: string;
  job?: string;
  onDelete: () => void;
};

/** Card of a selected member with a button to remove it. */
export function ApprovalMemberItem2({ name, roleName, companyName, job, onDelete }: ApprovalMemberItem2Props) {
  return (
    <View style={styles.card}>
      <MemberHeading name={name} roleName={roleName} />
      {companyName && <Text style={styles.text}>{companyName}</Text>}
      {job && <Text style={styles.text}>{job}</Text>}
      <Touchable action="remove" aria-label={`移除${name}`} onPress={onDelete} style={styles.remove}>
        <Icon name="icnavigation_close" size={14} color={Colors.Label} />
      </Touchable>
    </View>
  );
}

/**
 * The button is positioned absolutely and takes no space in the layout. The card's right padding
 * of 44 therefore reserves the button's width of 40 plus a gap of 4, so that long texts don't run
 * under it.
 */
const styles = StyleSheet.create({
  card: {
    gap: 4,
    marginTop: 8,
    paddingVertical: 12,
    paddingLeft: 12,
    paddingRight: 44,
    borderRadius: 4,
    backgroundColor: Colors.Grey,
  },
  text: { fontSize: 13, color: Colors.Label },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
