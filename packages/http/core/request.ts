import type { AxiosInstance, AxiosRequestConfig, AxiosResponse } from 'axios';
import { assertPathWithoutHost, fillPathParameters, type PathParameters } from './path';
import { replaceNullsWithUndefined } from './replaceNullsWithUndefined';

type RequestFields = Omit<
  AxiosRequestConfig,
  'url' | 'method' | 'baseURL' | 'allowAbsoluteUrls' | 'signal' | 'cancelToken'
> & {
  /** Values for the placeholders in the path, such as `id` in "/order/:id". */
  parameters?: PathParameters;
};

type Target = {
  /** A path such as "/order/:id", without scheme and host. */
  url?: string;
  method?: AxiosRequestConfig['method'];
};

export type RequestDefaults = RequestFields & {
  /** Whether the request is cancelled when its screen closes. Defaults to true; use false for writes. */
  allowCancel?: boolean;
  /**
   * Whether to keep null fields in the response, for records that are sent back unchanged or passed to low-code pages.
   * By default, null becomes undefined, so that default values apply.
   */
  keepNulls?: boolean;
};

export type HttpClientRequest = Target & {
  /** Name of the HTTP client, or the client itself. Defaults to "default". */
  name?: string | AxiosInstance;
  option?: RequestDefaults;
};

/**
 * Options of a single call. They replace the request's options field by field. Objects such as `data` aren't merged.
 */
export type HttpCallOptions = Target & RequestDefaults;

/** Request that was sent. Its path still contains the placeholders. */
export type SentRequest = Target & RequestFields;

export type Exchange<Body> = { resp: AxiosResponse<Body>; req: SentRequest };

export async function send<Body>(
  client: AxiosInstance,
  request: HttpClientRequest,
  { url = request.url ?? '', method = request.method, ...options }: HttpCallOptions,
  signal?: AbortSignal,
): Promise<Exchange<Body>> {
  assertPathWithoutHost(url);
  const { allowCancel, keepNulls, parameters = {}, ...fields } = { ...request.option, ...options };
  const path = fillPathParameters(url, parameters);
  // React's strict mode mounts each screen twice. After this pause the first call has been cancelled, and only the
  // second one is sent.
  await undefined;
  const resp = await client.request<Body>({ ...fields, url: path, method, signal });
  if (!keepNulls) resp.data = replaceNullsWithUndefined(resp.data);
  return { resp, req: { ...fields, url, method, parameters } };
}
