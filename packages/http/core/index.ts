export { HttpClientContext, type HttpClientMap, setupHttpClientContext } from './clientContext';
export { isSignInExpired } from './isSignInExpired';
export { isUnanswered } from './isUnanswered';
export { messageOf } from './messageOf';
export { checkPath } from './path';
export type { Exchange, HttpCallOptions, HttpClientRequest, RequestDefaults, SentRequest } from './request';
export { type Through, useExchange } from './useExchange';
export { isRequestFailure, SilentRefusal, wasTold } from './wasTold';
export { withoutNulls } from './withoutNulls';
