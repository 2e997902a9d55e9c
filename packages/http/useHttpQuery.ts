import type { AxiosResponse } from 'axios';
import type { HttpClientRequest } from './core';
import type { ResponseEnvelope } from './envelope';
import { useHttpClient } from './useHttpClient';
import { type QueryOnMountOptions, useQueryOnMount } from './useQueryOnMount';

export type HttpQueryOptions<Body> = HttpClientRequest &
  QueryOnMountOptions<Body> & {
    /** Returns an error if the response reports a failure. */
    translateRespError?: (response: AxiosResponse<Body>) => Error | undefined;
  };

export type HttpQueryResult<Body> = ReturnType<typeof useHttpQuery<Body>>;

/**
 * Sends a request when the calling screen opens. `data` is the response body. Other apps use the hook of the same name
 * in `http2`.
 */
export function useHttpQuery<Body = ResponseEnvelope>(options: HttpQueryOptions<Body>) {
  const fetchMore = useHttpClient<Body>(options);

  const query = useQueryOnMount<Body>(async callOptions => {
    const response = await fetchMore(callOptions);
    const error = options.translateRespError?.(response);
    if (error) throw error;
    return response.data;
  }, options);

  return { ...query, fetchMore };
}
