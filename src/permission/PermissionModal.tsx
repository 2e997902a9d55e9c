import { readToken, useToken } from '@pelloq/http/session';
import { lazyRoot } from '@pelloq/navigation';
import { getNavigationContainer } from '@pelloq/navigation/container';
import { permissionModalRef } from '@pelloq/records/permission';
import { useImperativeHandle, useState } from 'react';
import { SignedIn } from '../session';

const PermissionPage = lazyRoot(() => import('./PermissionPage').then(root => root.PermissionPage), { overApp: true });

/** Opens over the whole app when the platform refuses a request; right after the login, once that has led into the app. */
export function PermissionModal() {
  const { token } = useToken();
  const [visible, setVisible] = useState(false);
  /** The sign-in that it was opened for. */
  const [refused, setRefused] = useState<string>();

  useImperativeHandle(permissionModalRef, () => ({
    show() {
      const signIn = readToken();
      if (!signIn) return false;
      // That screen says the same, and its own requests may be refused as well.
      if (getNavigationContainer()?.getCurrentRoute()?.name === 'PermissionScreen') return true;
      setRefused(signIn.accToken);
      setVisible(true);
      return true;
    },
  }));

  if (!token || token.accToken !== refused) return null;
  return (
    <SignedIn>
      <PermissionPage visible={visible} onClose={() => setVisible(false)} />
    </SignedIn>
  );
}
