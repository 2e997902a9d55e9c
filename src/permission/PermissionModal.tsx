import { permissionModalRef } from '@pelloq/business/permission';
import { lazyRoot } from '@pelloq/navigation';
import { getNavigationContainer } from '@pelloq/navigation/container';
import { useImperativeHandle, useState } from 'react';

const PermissionPage = lazyRoot(() => import('./PermissionPage').then(root => root.PermissionPage), { overApp: true });

/** Opens over the whole app when the platform refuses a request. */
export function PermissionModal() {
  const [visible, setVisible] = useState(false);
  const [wanted, setWanted] = useState(false);

  useImperativeHandle(permissionModalRef, () => ({
    show() {
      // That screen says the same, and its own requests may be refused as well.
      if (getNavigationContainer()?.getCurrentRoute()?.name === 'PermissionScreen') return;
      setWanted(true);
      setVisible(true);
    },
  }));

  return wanted && <PermissionPage visible={visible} onClose={() => setVisible(false)} />;
}
