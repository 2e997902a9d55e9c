export { AccountType } from './AccountType';
export { NotificationTipContainerView } from './NotificationTipContainerView';
export { Signalo, SignaloEmitter, useSignaloListener } from './Signalo';
