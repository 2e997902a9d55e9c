/*
 * Shares the profile from the application context, with `undefined` as its value while it has no
 * `id`.
 */
import { useApplicationContext } from '@pelloq/application';
import { createSharedValue } from './shared-value';

/** Profile of the signed-in user. */
export const userRecord = createSharedValue(() => {
  const { userInfo, refreshUserInfo } = useApplicationContext();
  return { value: userInfo.id === undefined ? undefined : userInfo, load: () => refreshUserInfo() };
}, {});
