export { ModifyAccountPwdScreen } from './ModifyAccountPwdScreen';
