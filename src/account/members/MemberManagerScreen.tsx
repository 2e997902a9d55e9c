/*
 * Shows the accounts of the user's organisation as a paged list of cards, with an invite button in
 * the header for users who have the right. useOrganizationMembers supplies the pager, which is
 * spread into QueryPagingList, and a record then goes through renderItem to MemberCard. The rights
 * come from a separate query, so rows and button can appear in either order. Pressing the button
 * pushes MemberManagerDetailScreen.
 */
import { Colors, DivideBorderStyles } from '@pelloq/look';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { QueryPagingList } from '@pelloq/records/paged-list';
import { userMenuRights } from '@pelloq/records/rights';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../../routes';
import { memberStyles } from './memberStyles';
import { type Member, useOrganizationMembers } from './useMemberManager';

/**
 * MemberManager has to stay a function declaration, which is hoisted. As a const arrow function
 * defined further down, it would not be initialised yet when this line runs.
 */
export const MemberManagerScreen = withSharedData(signedInUser, MemberManager);

function MemberManager({ navigation }: RootScreenProps<'MemberManagerScreen'>) {
  const { pager } = useOrganizationMembers();
  // Undefined until the rights have arrived, which hides the button just as false does.
  const canInvite = userMenuRights.useQuery().data?.includes('INVITE_REGISTER_APP');

  // The header keeps the closure it was last given, so canInvite must be a dependency. Otherwise
  // the button would stay hidden after the rights arrive.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => canInvite && <InviteButton onPress={() => navigation.push('MemberManagerDetailScreen')} />,
    });
  }, [navigation, canInvite]);

  // An id can be a number or a string, while list keys must be strings, so 7 becomes "7". The
  // props after the spread win over equally named ones in pager.
  return (
    <QueryPagingList
      {...pager}
      keyExtractor={({ id }) => `${id}`}
      renderItem={({ item }) => <MemberCard member={item} />}
      style={memberStyles.page}
      contentContainerStyle={memberStyles.cards}
    />
  );
}

/**
 * Both flags are optional and compared strictly with 1. A record without idIsVerified is tagged
 * 未实名, and one without status reads 禁用. Missing phone numbers and names show "--".
 */
const MemberCard = ({ member: { loginName, idIsVerified, mobile, name, id, status } }: { member: Member }) => (
  <View style={memberStyles.card}>
    <View style={styles.line}>
      <TitleValueRow
        {...memberStyles.row}
        style={styles.wide}
        title="账号"
        value={
          <Text numberOfLines={1} style={styles.loginName}>
            {loginName}
          </Text>
        }
      />
      {idIsVerified === 1 ? (
        <LightBgTag title="已实名" color={Colors.PrimaryColor} />
      ) : (
        <LightBgTag title="未实名" color={Colors.ErrorColor} />
      )}
    </View>
    <TitleValueRow {...memberStyles.row} title="手机" value={mobile} empty="--" />
    <TitleValueRow {...memberStyles.row} title="姓名" value={name} empty="--" />
    <View style={[styles.line, styles.foot, DivideBorderStyles.top]}>
      <TitleValueRow {...memberStyles.row} style={styles.wide} title="ID" value={id} />
      <Text style={styles.status}>
        状态：
        {status === 1 ? <Text style={styles.usable}>正常</Text> : <Text style={styles.blocked}>禁用</Text>}
      </Text>
    </View>
  </View>
);

const InviteButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable role="button" hitSlop={{ top: 10, bottom: 10 }} onPress={onPress} style={styles.invite}>
    <Text style={styles.inviteText}>
      <Text style={styles.plus}>+ </Text>邀请成员
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  wide: { flex: 1 },
  loginName: { flex: 1, fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  foot: { marginTop: 4, paddingTop: 10 },
  status: { fontSize: 14, lineHeight: 22, color: Colors.PrimaryFontColor },
  usable: { color: Colors.PrimaryColor },
  blocked: { color: Colors.ErrorColor },
  invite: { paddingHorizontal: 14 },
  inviteText: { fontSize: 14, color: Colors.PrimaryColor },
  plus: { fontSize: 18 },
});
