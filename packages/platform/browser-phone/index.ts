import './phone';

export { onPhoneEvent } from './events';
export { phoneSettings, recordCall, takeStart } from './standIn';
export type * from './types';
