export { AgreementCheckBox } from './AgreementCheckBox';
export { LoginScreen } from './LoginScreen';
export { SubmitButton } from './SubmitButton';
export { useLoginPage } from './useLoginPage';
