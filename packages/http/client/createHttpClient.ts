import axios, { type AxiosInstance, type InternalAxiosRequestConfig, isCancel } from 'axios';
import { isPrivacyAgreed } from '../session';
import { type ErrorHandlers, errorProcess } from './errorProcess';
import { getDeviceHeaders, tokenHeaders } from './headers';
import { type SigningKeys, signParams } from './signature';

export type HttpSettings = {
  /** Milliseconds. */
  timeout: number;
  apikey: string;
  /** Base URL of the remote configuration service and the keys with which requests to it are signed. */
  kelbrin?: SigningKeys & { baseUrl: string };
};

export type HttpClientOptions = ErrorHandlers & {
  baseURL: string;
  /** Returns the current settings. Called for each request, so that changed settings apply without a new client. */
  settings: () => HttpSettings;
  requestHandler?: (request: InternalAxiosRequestConfig) => InternalAxiosRequestConfig;
  /** Ignored. Still accepted, because other apps that use this package pass it. */
  currentRoute?: string;
};

export const loginRequestPath = '/api/hesper/v1/login/mobile/appLogin';

/** Creates a client that adds the headers and the signature, and turns failures into errors with a readable message. */
export function createHttpClient(options: HttpClientOptions): AxiosInstance {
  const { baseURL, settings, requestHandler, onRefused } = options;
  const client = axios.create({ baseURL });

  client.interceptors.request.use(request => {
    const { timeout, apikey, kelbrin } = settings();
    // The token must only be sent to this URL, whatever the caller passes.
    request.baseURL = baseURL;
    request.allowAbsoluteUrls = false;
    request.timeout ||= timeout;
    if (kelbrin?.baseUrl && baseURL.includes(kelbrin.baseUrl)) {
      request.params = signParams(request.params ?? {}, kelbrin);
    }
    request.headers.set(tokenHeaders(isPrivacyAgreed() ? getDeviceHeaders() : {}, apikey), true);
    return requestHandler ? requestHandler(request) : request;
  });

  client.interceptors.response.use(
    response => {
      // Code 403 means that the user lacks a permission. For the login request, the login screen shows the reason
      // itself.
      if (response.data?.code === 403 && response.config.url !== loginRequestPath) onRefused?.();
      return response;
    },
    error => Promise.reject(isCancel(error) ? error : errorProcess(error, options)),
  );

  return client;
}
