import { type Permission, requestPermission } from '@pelloq/platform/permissions';
import { getOS } from '@pelloq/platform/system';

/** Permissions that the app requests at startup. */
export const needPermissions: Permission[] = getOS() === 'android' ? ['storage'] : [];

/** Requests the permissions one by one. Resolves even if the user denies them. */
export async function requestPermissionsByApp() {
  for (const permission of needPermissions) await requestPermission(permission).catch(() => {});
}
