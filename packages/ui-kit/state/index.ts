export { useApplicationContext } from '../application';
export { useEmitter } from '../emitter';
export * from './enums';
export { type DebounceOption, debounce, type Limited, type ThrottleOption, throttle } from './rateLimit';
export { useAlert } from './useAlert';
export { useCountDown } from './useCountDown';
export { useSkipFirst } from './useSkipFirst';
