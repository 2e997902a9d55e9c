import { permissionModalRef } from '@pelloq/business/permission';
import { lazyRoot } from '@pelloq/navigation';
import { useImperativeHandle, useState } from 'react';

const PermissionPage = lazyRoot(() => import('./PermissionPage').then(root => root.PermissionPage), { overApp: true });

/** Opens over the whole app when the platform refuses a request. */
export function PermissionModal() {
  const [visible, setVisible] = useState(false);
  const [wanted, setWanted] = useState(false);

  useImperativeHandle(permissionModalRef, () => ({
    show() {
      setWanted(true);
      setVisible(true);
    },
  }));

  return wanted && <PermissionPage visible={visible} onClose={() => setVisible(false)} />;
}
