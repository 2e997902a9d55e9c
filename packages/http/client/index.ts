export { createHttpClient, type HttpClientOptions, type HttpSettings, loginRequestPath } from './createHttpClient';
export { type ErrorHandlers, errorProcess } from './errorProcess';
export { getDeviceHeaders, tokenHeaders, useTokenHeaders } from './headers';
export { formatCanonicalQuery, type SigningKeys, signParams } from './signature';
