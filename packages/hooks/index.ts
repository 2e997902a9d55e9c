export { toError } from './toError';
export { type QueryState, useQueryState } from './useQueryState';
export { useStable } from './useStable';
