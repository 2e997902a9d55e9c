export { type LoginTarget, useAppCmdNavigation } from './commands';
export { showLogin, signOut, useLogout, useMinLogout } from './logout';
export { clearPreviousUserData } from './previousUser';
export { SignedInOnly } from './SignedInOnly';
export { clearUserInfo, useUserInfo } from './userInfo';
