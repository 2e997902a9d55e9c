export {
  type DebounceOption,
  debounce,
  type RateLimited,
  type ThrottleOption,
  throttle,
  useSkipFirst,
} from '@pelloq/hooks';
export { useApplicationContext } from '../application';
export { useEmitter } from '../emitter';
export * from './enums';
export { useAlert } from './useAlert';
export { useCountDown } from './useCountDown';
