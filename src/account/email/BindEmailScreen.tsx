/*
 * Lets the user bind an e-mail address or change the existing one, confirmed by the login
 * password. `useBindEmail` holds the input, the checks and the saving, while this component
 * connects them to the form and to navigation. The texts for the two cases come from that hook as
 * well.
 */
import { signedInUser } from '@pelloq/records/signed-in-user';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { RootScreenProps } from '../../routes';
import { AccountField } from '../AccountField';
import { AccountForm } from '../AccountForm';
import { useBindEmail } from './useBindEmail';

export const BindEmailScreen = withSharedData(signedInUser, BindEmail);

function BindEmail({ navigation }: RootScreenProps<'BindEmailScreen'>) {
  // Runs after the address has been saved. The user may have left during the request, so it
  // navigates only while this screen is focused; otherwise it would pull them away from where they
  // went.
  const form = useBindEmail(() => {
    if (navigation.isFocused()) navigation.navigate('MainScreen', { screen: 'MineScreen' });
  });
  const { title, button } = form.texts;

  // A layout effect sets the header title before the screen is painted. The hook keeps its texts
  // in state, so the title does not switch from 绑定邮箱 to 修改邮箱 once a first address is saved.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <AccountForm text={button} disable={form.btnDisable} loading={form.isSaving} onPress={form.save}>
      <AccountField
        title={title}
        value={form.email}
        onChangeText={form.onCheckEmail}
        onRequestClear={form.clearEmail}
        maxLength={35}
        keyboardType="email-address"
        placeholder="请输入邮箱地址"
        problem={!form.isEmailValid && form.hint}
      />
      <AccountField
        title="输入登录密码确认"
        value={form.password}
        onChangeText={form.setPassword}
        maxLength={20}
        clearVisible={false}
        secureTextEntry={form.isMasked}
        placeholder="请输入账号的登录密码"
      >
        <Touchable aria-label={form.isMasked ? '显示密码' : '隐藏密码'} onPress={form.toggleMask} style={styles.mask} />
      </AccountField>
    </AccountForm>
  );
}

const styles = StyleSheet.create({
  mask: { width: 24, height: 24, marginRight: 16 },
});
