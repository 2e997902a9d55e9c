export { HttpClientContext, type HttpClientMap, setupHttpClientContext } from './clientContext';
export { isHttpRequestError, SilentError, wasErrorShown } from './errorKinds';
export { getUserFacingErrorMessage } from './getUserFacingErrorMessage';
export { hasNoResponse } from './hasNoResponse';
export { isSignInExpired } from './isSignInExpired';
export { assertPathWithoutHost } from './path';
export { replaceNullsWithUndefined } from './replaceNullsWithUndefined';
export type { Exchange, HttpCallOptions, HttpClientRequest, RequestDefaults, SentRequest } from './request';
export { type SendMiddleware, useSendRequest } from './useSendRequest';
