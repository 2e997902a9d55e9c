/*
 * Builds the user's account page: a header, cards of rows that lead to the settings screens, and
 * the sign-out button. The session's user decides the layout. With an id, the account, company and
 * member cards appear, while without one a Query block for the signedInUser record takes their
 * place. The privacy and about rows and the sign-out button are there in both cases, so a user
 * whose record is missing can still leave the account.
 */
import { Colors } from '@pelloq/look';
import { FocusAwareStatusBar } from '@pelloq/look/status-bar';
import { userMenuRights } from '@pelloq/records/rights';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { Query } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { phoneDesensitization } from '@pelloq/ui-kit/validation';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAutoRefreshMessageCounts } from '../../messages/statistics';
import { signOut, useUserInfo } from '../../session';
import { RowCard } from '../RowCard';
import { MineUserHeader } from './MineUserHeader';

export function MineScreen() {
  const navigation = useNavigation();
  const { user } = useUserInfo();
  // Used just for the Query block below. The rows take their values from useUserInfo, not from
  // this result.
  const record = signedInUser.useQuery();
  // Boolean matters because the value is used with && in JSX, where a raw 0 or empty string would
  // be rendered as a child instead of nothing.
  const isKnown = Boolean(user.id);
  useAutoRefreshMessageCounts();

  return (
    <View style={styles.page}>
      {isKnown && <FocusAwareStatusBar barStyle="dark-content" />}
      <MineUserHeader />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.groups}>
        {!isKnown && (
          <View style={styles.unknown}>
            <Query queryResult={record} />
          </View>
        )}
        {isKnown && (
          <RowCard
            rows={[
              {
                title: '手机号',
                value: phoneDesensitization(user.mobile) || '待绑定',
                // One screen serves both cases: it binds a number if user.mobile is empty and
                // changes it otherwise.
                onPress: () => navigation.navigate('ModifyCellPhoneScreen'),
              },
              {
                title: '常用邮箱',
                value: user.email ? undefined : '待绑定',
                // The address itself is not shown. With an email the row has no value, and without
                // one it reads 待绑定.
                onPress: () => navigation.navigate('BindEmailScreen'),
              },
              { title: '账号密码', value: '修改', onPress: () => navigation.navigate('ModifyAccountPwdScreen') },
              { title: '账号绑定', value: 'Qintara商城', onPress: () => navigation.navigate('BindAccountScreen') },
            ]}
          />
        )}
        {isKnown && (
          <RowCard
            rows={[
              {
                title: '企业资质',
                value: '管理您的企业资质',
                onPress: () => navigation.navigate('EnterpriseAssetsScreen'),
              },
              { title: '开票信息', onPress: () => navigation.navigate('InvoicingInfoScreen') },
            ]}
          />
        )}
        {isKnown && <MembersCard />}
        <RowCard
          rows={[
            { title: '隐私设置', onPress: () => navigation.navigate('SystemSettingsScreen') },
            { title: '关于我们', onPress: () => navigation.navigate('AboutUsScreen') },
          ]}
        />
        <Touchable role="button" onPress={signOut} style={styles.signOut}>
          <Text style={styles.signOutText}>退出登录</Text>
        </Touchable>
      </ScrollView>
    </View>
  );
}

/**
 * A component of its own, so that the rights query is used only once MineScreen knows the user and
 * renders this card.
 */
function MembersCard() {
  const navigation = useNavigation();
  const { data: menus } = userMenuRights.useQuery();
  // Also covers the time before the rights are there: menus is undefined then, and the card stays
  // out until a list containing 'member' arrives.
  if (!menus?.includes('member')) return null;

  return (
    <RowCard
      rows={[{ title: '成员管理', value: '查看组织成员', onPress: () => navigation.navigate('MemberManagerScreen') }]}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  groups: { gap: 12, padding: 12 },
  unknown: { height: 280, borderRadius: 8, backgroundColor: Colors.White },
  signOut: {
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.White,
  },
  signOutText: { fontSize: 15, color: Colors.PrimaryFontColor },
});
