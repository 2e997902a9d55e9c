export { ModifyCellPhoneScreen } from './ModifyCellPhoneScreen';
