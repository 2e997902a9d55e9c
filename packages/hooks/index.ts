export { type DebounceOption, debounce, type RateLimited, type ThrottleOption, throttle } from './rateLimit';
export { toError } from './toError';
export { useLastDefinedValue } from './useLastDefinedValue';
export { type RequestState, useRequestState } from './useRequestState';
export { useSkipFirst } from './useSkipFirst';
export { useStableCallback } from './useStableCallback';
export { useIsVisible, VisibilityProvider } from './visibility';
