export { SMSCodeButton, type SMSCodeButtonProps, VerifyCodeButton } from './SMSCodeButton';
export { useCountDown } from './useCountDown';
export { type SMSCodeResult, useVerifyCode } from './useVerifyCode';
