export { type AfterLogin, useAppCmdNavigation } from './commands';
export { showLogin, signOut, useLogout, useMinLogout } from './logout';
export { rememberUser } from './previousUser';
export { clearUserInfo, useUserInfo } from './userInfo';
