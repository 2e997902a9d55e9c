export { InSight, useInSight } from './inSight';
export { type DebounceOption, debounce, type Limited, type ThrottleOption, throttle } from './rateLimit';
export { toError } from './toError';
export { useLastKnown } from './useLastKnown';
export { type QueryState, useQueryState } from './useQueryState';
export { useSkipFirst } from './useSkipFirst';
export { useStable } from './useStable';
