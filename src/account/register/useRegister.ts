import { getDataOrThrow, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { createSameSignInCheck, type UserToken, useToken } from '@pelloq/http/session';
import { createSameScreenCheck, getNavigationContainer } from '@pelloq/navigation/container';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { useNavigation } from '@react-navigation/native';
import { md5 } from 'js-md5';
import { clearPreviousUserData } from '../../session';
import { clearLoginNameHashes } from '../../session/previousUser';

type Registration = { loginName: string; mobile: string; smsCode: string; password: string };

export function useRegister() {
  const navigation = useNavigation();
  const { saveToken } = useToken();
  const post = useHttpClient<ResponseEnvelope<UserToken>>(
    toWriteRequest({ name: 'ucenter', url: '/ifs/ostrel/app/client/v1/user/singleRegisterUser' }),
  );

  const { run: onPressRegister, running } = useWrite(async ({ password, ...person }: Registration) => {
    const isSameSignIn = createSameSignInCheck();
    const isStillThere = createSameScreenCheck();
    const token = getDataOrThrow(
      (await post({ data: { invitedToken: null, ...person, password: md5(password) } })).data,
    );
    Toast.success('注册成功');
    // If the user has left the registration screen or signed in meanwhile, only closes the form and opens no other
    // screen.
    if (!isSameSignIn() || !isStillThere()) return navigation.goBack();

    // Treats the new user as another person, even if a deleted account with the same login name was used on this phone.
    clearLoginNameHashes();
    const show = (name: 'MainScreen' | 'LoginScreen') =>
      getNavigationContainer()?.resetRoot({ index: 0, routes: [{ name }] });
    // Some services don't sign in the new user automatically.
    if (!token?.accToken) return show('LoginScreen');
    clearPreviousUserData(person.loginName);
    saveToken(token);
    show('MainScreen');
  });

  return { onPressRegister, isRegistering: running };
}
