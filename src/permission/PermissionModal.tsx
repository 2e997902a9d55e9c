import { readToken, useToken } from '@pelloq/http/session';
import { lazyRoot } from '@pelloq/navigation';
import { getNavigationContainer } from '@pelloq/navigation/container';
import { permissionModalRef } from '@pelloq/records/permission';
import { useImperativeHandle, useState } from 'react';
import { SignedIn } from '../session';

const PermissionPage = lazyRoot(() => import('./PermissionPage').then(root => root.PermissionPage), { overApp: true });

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
    <SignedIn>
      <PermissionPage visible={visible} onClose={() => setVisible(false)} />
    </SignedIn>
  );
}
