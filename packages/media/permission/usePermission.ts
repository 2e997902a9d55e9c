import { checkPermission, type Permission, requestPermission } from '@pelloq/platform/permissions';
import { useEffect, useState } from 'react';

/** Whether the app has a right, which it asks the user for each time the caller appears; undefined until he answers. */
export function usePermission(permission: Permission) {
  const [isGranted, setGranted] = useState<boolean>();

  useEffect(() => {
    // A right given earlier counts at once, also while the system answers.
    checkPermission(permission).then(
      status => status === 'granted' && setGranted(true),
      () => {},
    );
    requestPermission(permission).then(status => setGranted(status === 'granted'));
  }, [permission]);

  return isGranted;
}
