import { checkPermission, type Permission, requestPermission } from '@pelloq/platform/permissions';
import { useEffect, useState } from 'react';

/** Requests a permission on mount and returns whether it is granted. Undefined until the user has decided. */
export function useRequestPermissionOnMount(permission: Permission) {
  const [isGranted, setGranted] = useState<boolean>();

  useEffect(() => {
    // A permission that was granted earlier takes effect immediately, without waiting for the request.
    checkPermission(permission).then(
      status => status === 'granted' && setGranted(true),
      () => {},
    );
    requestPermission(permission).then(status => setGranted(status === 'granted'));
  }, [permission]);

  return isGranted;
}
