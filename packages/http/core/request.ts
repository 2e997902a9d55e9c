import type { AxiosInstance, AxiosRequestConfig, AxiosResponse } from 'axios';
import { checkPath, fillPath, type PathParameters } from './path';
import { withoutNulls } from './withoutNulls';

type RequestFields = Omit<
  AxiosRequestConfig,
  'url' | 'method' | 'baseURL' | 'allowAbsoluteUrls' | 'signal' | 'cancelToken'
> & {
  /** Values for the placeholders of the path. */
  parameters?: PathParameters;
};

type Target = {
  /** A path such as "/order/:id", without scheme and host. */
  url?: string;
  method?: AxiosRequestConfig['method'];
};

export type RequestDefaults = RequestFields & {
  /** Whether the call ends with its screen; true unless given. A write that has to arrive takes false. */
  allowCancel?: boolean;
  /**
   * Whether null fields stay in the answer, for records that go back to a service or into page code as they came.
   * Otherwise they are undefined, so that defaults catch them.
   */
  keepNulls?: boolean;
};

export type HttpClientRequest = Target & {
  /** Key of the client, "default" unless given, or the client itself. */
  name?: string | AxiosInstance;
  option?: RequestDefaults;
};

/** Each field given here replaces that of the request whole. */
export type HttpCallOptions = Target & RequestDefaults;

/** What was sent, with the path still unfilled. */
export type SentRequest = Target & RequestFields;

export type Exchange<Body> = { resp: AxiosResponse<Body>; req: SentRequest };

export async function send<Body>(
  client: AxiosInstance,
  request: HttpClientRequest,
  { url = request.url ?? '', method = request.method, ...options }: HttpCallOptions,
  signal?: AbortSignal,
): Promise<Exchange<Body>> {
  checkPath(url);
  const { allowCancel, keepNulls, parameters = {}, ...fields } = { ...request.option, ...options };
  const path = fillPath(url, parameters);
  // React's strict mode mounts each screen twice in one go. A moment later the first call is cancelled, and only the
  // second one is sent.
  await undefined;
  const resp = await client.request<Body>({ ...fields, url: path, method, signal });
  if (!keepNulls) resp.data = withoutNulls(resp.data);
  return { resp, req: { ...fields, url, method, parameters } };
}
