import './phone';

export { onSimulatedPhoneEvent } from './events';
export { recordNativeCall, simulatedPhoneSettings, takeStartReason } from './simulatedPhone';
export type * from './types';
