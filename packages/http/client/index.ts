export { createHttpClient, type HttpClientOptions, type HttpSettings, loginPath } from './createHttpClient';
export { type ErrorHandlers, errorProcess } from './errorProcess';
export { deviceHeaders, tokenHeaders, useTokenHeaders } from './headers';
export { canonicalQuery, type SigningKeys, signParams } from './signature';
