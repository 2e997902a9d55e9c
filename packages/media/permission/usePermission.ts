import { checkPermission, type Permission, requestPermission } from '@pelloq/platform/permissions';
import { useEffect, useState } from 'react';

/** Whether the app has a right, which it asks the user for each time the caller appears. */
export function usePermission(permission: Permission) {
  const [isGranted, setGranted] = useState(false);

  useEffect(() => {
    let isAnswered = false;
    // A right given earlier counts at once, so that nothing claims its lack while the system answers.
    checkPermission(permission).then(
      status => !isAnswered && setGranted(status === 'granted'),
      () => {},
    );
    requestPermission(permission).then(status => {
      isAnswered = true;
      setGranted(status === 'granted');
    });
  }, [permission]);

  return isGranted;
}
