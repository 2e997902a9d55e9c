import { Colors } from '@pelloq/business/look';
import { KEYS_USSER_MENU, useUserMenus } from '@pelloq/business/menus';
import { FocusAwareStatusBar } from '@pelloq/business/status-bar';
import { useUserRecord } from '@pelloq/business/user-record';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { Query } from '@pelloq/ui-kit/query';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { phoneDesensitization } from '@pelloq/ui-kit/validation';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { signOut, useUserInfo } from '../../session';
import { RowCard } from '../RowCard';
import { MineUserHeader } from './MineUserHeader';

export function MineScreen() {
  const navigation = useNavigation();
  const { user } = useUserInfo();
  const record = useUserRecord();
  const isKnown = Boolean(user.id);
  const menus = useRights(isKnown);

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
                onPress: () => navigation.navigate('ModifyCellPhoneScreen'),
              },
              {
                title: '常用邮箱',
                value: user.email ? undefined : '待绑定',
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
        {isKnown && menus.includes('member') && (
          <RowCard
            rows={[
              { title: '成员管理', value: '查看组织成员', onPress: () => navigation.navigate('MemberManagerScreen') },
            ]}
          />
        )}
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

/** They come with the sign-in; when they didn't, the tab asks for them again. */
function useRights(isKnown: boolean) {
  const { menus, getMenus } = useUserMenus();
  const isFocused = useIsFocused();

  const ask = useEffectEvent(() => {
    if (KeyValueStorage.getItem(KEYS_USSER_MENU) === undefined) getMenus().catch(ignore);
  });
  useEffect(() => {
    if (isFocused && isKnown) ask();
  }, [isFocused, isKnown]);

  return menus;
}

const ignore = () => {};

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
