export { type AfterLogin, useAppCmdNavigation } from './commands';
export { showLogin, signOut, useLogout, useMinLogout } from './logout';
export { rememberUser } from './previousUser';
export { SignedIn } from './SignedIn';
export { clearUserInfo, useUserInfo } from './userInfo';
