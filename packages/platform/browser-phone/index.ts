import './phone';

export { onPhoneEvent } from './events';
export { phoneSettings, recordNativeCall, takeStartReason } from './simulatedPhone';
export type * from './types';
