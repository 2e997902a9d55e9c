import { readToken, useToken } from '@pelloq/http/session';
import { createLazyComponent } from '@pelloq/navigation';
import { getNavigationContainer } from '@pelloq/navigation/container';
import { permissionModalRef } from '@pelloq/records/permission';
import { useImperativeHandle, useState } from 'react';
import { SignedInOnly } from '../session';

const PermissionPage = createLazyComponent(() => import('./NoPermissionSheet').then(root => root.NoPermissionSheet), {
  overApp: true,
});

/**
 * Shows the "no permission" page over the whole app when a service denies access. During the login, it waits until the
 * login screen has closed.
 */
export function PermissionModal() {
  const { token } = useToken();
  const [visible, setVisible] = useState(false);
  /** Access token of the session that was denied access. The page closes when that session ends. */
  const [deniedToken, setDeniedToken] = useState<string>();

  useImperativeHandle(permissionModalRef, () => ({
    show() {
      const signIn = readToken();
      if (!signIn) return false;
      // Doesn't cover the permission screen, which shows the same message. Its own requests can be denied as well.
      if (getNavigationContainer()?.getCurrentRoute()?.name === 'PermissionScreen') return true;
      setDeniedToken(signIn.accToken);
      setVisible(true);
      return true;
    },
  }));

  if (!token || token.accToken !== deniedToken) return null;
  return (
    <SignedInOnly>
      <PermissionPage visible={visible} onClose={() => setVisible(false)} />
    </SignedInOnly>
  );
}
