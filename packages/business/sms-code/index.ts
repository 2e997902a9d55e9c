export { SMSCodeButton, type SMSCodeButtonProps } from './SMSCodeButton';
export { useCountDown } from './useCountDown';
export { type SMSCodeResult, useVerifyCode } from './useVerifyCode';
