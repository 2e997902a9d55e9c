export { HttpClientContext, type HttpClientMap, setupHttpClientContext } from './clientContext';
export { hasNoResponse } from './hasNoResponse';
export { isSignInExpired } from './isSignInExpired';
export { messageOf } from './messageOf';
export { checkPath } from './path';
export type { Exchange, HttpCallOptions, HttpClientRequest, RequestDefaults, SentRequest } from './request';
export { type SendMiddleware, useExchange } from './useExchange';
export { isRequestFailure, SilentRefusal, wasTold } from './wasTold';
export { withoutNulls } from './withoutNulls';
