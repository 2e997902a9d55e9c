export { InSight, useInSight } from './inSight';
export { toError } from './toError';
export { useLastKnown } from './useLastKnown';
export { type QueryState, useQueryState } from './useQueryState';
export { useStable } from './useStable';
