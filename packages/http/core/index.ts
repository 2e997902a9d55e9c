export { HttpClientContext, type HttpClientMap, setupHttpClientContext } from './clientContext';
export { isHttpError, SilentError, wasErrorShown } from './errorKinds';
export { getUserMessage } from './getUserMessage';
export { hasNoResponse } from './hasNoResponse';
export { isSignInExpired } from './isSignInExpired';
export { assertPathWithoutHost } from './path';
export { removeNulls } from './removeNulls';
export type { Exchange, HttpCallOptions, HttpClientRequest, RequestDefaults, SentRequest } from './request';
export { type SendMiddleware, useSendRequest } from './useSendRequest';
