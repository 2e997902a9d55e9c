export { HttpClientContext, type HttpClientMap, setupHttpClientContext } from './clientContext';
export { isSignInExpired } from './isSignInExpired';
export { messageOf } from './messageOf';
export { checkPath } from './path';
export type { Exchange, HttpCallOptions, HttpClientRequest, RequestDefaults, SentRequest } from './request';
export { type RobotNotice, useDDRobot } from './useDDRobot';
export { type Through, useExchange } from './useExchange';
export {
  type PagingResult,
  type PagingState,
  type QueryPagingOptions,
  type QueryPagingResult,
  usePaging,
} from './usePaging';
export { type SelfRunningOptions, useSelfRunningQuery } from './useSelfRunningQuery';
export { wasTold } from './wasTold';
export { withoutNulls } from './withoutNulls';
