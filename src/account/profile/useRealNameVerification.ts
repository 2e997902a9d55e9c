import { startAuth } from '@pelloq/identity';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import type { RootScreenProps } from '../../routes';
import { useUserInfo } from '../../session';

/** Starts the identity verification from the profile screen and reloads the user record afterwards. */
export function useRealNameVerification(navigation: RootScreenProps<'ModifyAccontBaseInfoScreen'>['navigation']) {
  const { user, refreshUserInfo } = useUserInfo();
  const [refreshing, setRefreshing] = useState(false);

  async function verify() {
    const result = await startAuth(navigation);
    if (result.cancel) return;
    if (!result.success) return Toast.fail('实名认证失败');

    setRefreshing(true);
    // Ignores an error while reloading the user record, because the verification itself has succeeded.
    await refreshUserInfo({ id: user.id, idIsVerified: 1 }).catch(ignore);
    setRefreshing(false);
    Toast.success('实名认证成功');
  }

  return { refreshing, verify };
}

const ignore = () => {};
