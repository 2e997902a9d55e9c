import { type Permission, requestPermission } from '@pelloq/platform/permissions';
import { getOS } from '@pelloq/platform/system';

/** What the app asks for at its start. */
export const needPermissions: Permission[] = getOS() === 'android' ? ['storage'] : [];

/** Completes whatever the user answers. */
export async function requestPermissionsByApp() {
  for (const permission of needPermissions) await requestPermission(permission).catch(() => {});
}
