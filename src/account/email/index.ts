export { BindAccountEmailScreen } from './BindAccountEmailScreen';
export { BindEmailScreen } from './BindEmailScreen';
