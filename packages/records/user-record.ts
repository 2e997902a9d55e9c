import { useApplicationContext } from '@pelloq/application';
import { loadedOnce } from './loaded-once';

/** Profile of the signed-in user. */
export const userRecord = loadedOnce(() => {
  const { userInfo, refreshUserInfo } = useApplicationContext();
  return { value: userInfo.id === undefined ? undefined : userInfo, load: () => refreshUserInfo() };
}, {});
