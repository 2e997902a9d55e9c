import axios, { type AxiosInstance, type InternalAxiosRequestConfig, isCancel } from 'axios';
import { isPrivacyAgreed } from '../session';
import { type ErrorHandlers, errorProcess } from './errorProcess';
import { deviceHeaders, tokenHeaders } from './headers';
import { type SigningKeys, signParams } from './signature';

export type HttpSettings = {
  /** In milliseconds. */
  timeout: number;
  apikey: string;
  /** The configuration service; requests to it are signed. */
  kelbrin?: SigningKeys & { baseUrl: string };
};

export type HttpClientOptions = ErrorHandlers & {
  baseURL: string;
  /** Read anew for each request, so that the client can stay the same object. */
  settings: () => HttpSettings;
  requestHandler?: (request: InternalAxiosRequestConfig) => InternalAxiosRequestConfig;
  /** Accepted for callers that still pass it; not read. */
  currentRoute?: string;
};

export const loginPath = '/api/hesper/v1/login/mobile/appLogin';

export function createHttpClient(options: HttpClientOptions): AxiosInstance {
  const { baseURL, settings, requestHandler, onRefused } = options;
  const client = axios.create({ baseURL });

  client.interceptors.request.use(request => {
    const { timeout, apikey, kelbrin } = settings();
    // Whatever a caller passes along: the token goes to this address and no other.
    request.baseURL = baseURL;
    request.allowAbsoluteUrls = false;
    request.timeout ||= timeout;
    if (kelbrin?.baseUrl && baseURL.includes(kelbrin.baseUrl)) {
      request.params = signParams(request.params ?? {}, kelbrin);
    }
    request.headers.set(tokenHeaders(isPrivacyAgreed() ? deviceHeaders() : {}, apikey), true);
    return requestHandler ? requestHandler(request) : request;
  });

  client.interceptors.response.use(
    answer => {
      // The login screen tells by itself why a sign-in was refused.
      if (answer.data?.code === 403 && answer.config.url !== loginPath) onRefused?.();
      return answer;
    },
    failure => Promise.reject(isCancel(failure) ? failure : errorProcess(failure, options)),
  );

  return client;
}
