export { AgreementCheckBox } from './AgreementCheckBox';
export { LoginScreen } from './LoginScreen';
export { useLoginPage } from './useLoginPage';
