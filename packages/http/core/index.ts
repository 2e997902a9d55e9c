export { HttpClientContext, type HttpClientMap, setupHttpClientContext } from './clientContext';
export { isSignInExpired } from './isSignInExpired';
export { messageOf } from './messageOf';
export { checkPath } from './path';
export type { Exchange, HttpCallOptions, HttpClientRequest, RequestDefaults, SentRequest } from './request';
export { toError } from './toError';
export { type RobotNotice, useDDRobot } from './useDDRobot';
export { type Through, useExchange } from './useExchange';
export {
  type PagingResult,
  type PagingState,
  type QueryPagingOptions,
  type QueryPagingResult,
  usePaging,
} from './usePaging';
export { type QueryState, useQueryState } from './useQueryState';
export { type SelfRunningOptions, useSelfRunningQuery } from './useSelfRunningQuery';
export { useStable } from './useStable';
export { wasTold } from './wasTold';
