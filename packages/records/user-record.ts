import { useApplicationContext } from '@pelloq/application';
import { loadedOnce } from './loaded-once';

/** The signed-in user's record. */
export const userRecord = loadedOnce(() => {
  const { userInfo, refreshUserInfo } = useApplicationContext();
  return { value: userInfo.id === undefined ? undefined : userInfo, load: () => refreshUserInfo() };
}, {});
