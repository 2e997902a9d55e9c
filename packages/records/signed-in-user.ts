/*
 * Shares the user's profile between screens. It counts as missing until it has an `id`; signed
 * out, it's an empty object.
 */
import { useApplicationContext } from '@pelloq/application';
import { createSharedDataHooks } from './shared-data';

/** Profile of the signed-in user. */
export const signedInUser = createSharedDataHooks(() => {
  const { userInfo, refreshUserInfo } = useApplicationContext();
  return { value: userInfo.id === undefined ? undefined : userInfo, load: () => refreshUserInfo() };
}, {});
