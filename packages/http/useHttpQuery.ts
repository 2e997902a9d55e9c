import type { AxiosResponse } from 'axios';
import type { HttpClientRequest } from './core';
import type { ResponseEnvelope } from './envelope';
import { useHttpClient } from './useHttpClient';
import { type SelfRunningOptions, useSelfRunningQuery } from './useSelfRunningQuery';

export type HttpQueryOptions<Body> = HttpClientRequest &
  SelfRunningOptions<Body> & {
    /** Gives the failure that an answer stands for. */
    translateRespError?: (answer: AxiosResponse<Body>) => Error | undefined;
  };

export type HttpQueryResult<Body> = ReturnType<typeof useHttpQuery<Body>>;

/** A request that sends itself when its screen shows; `data` is the answer's body. That of http2 is for other apps. */
export function useHttpQuery<Body = ResponseEnvelope>(options: HttpQueryOptions<Body>) {
  const fetchMore = useHttpClient<Body>(options);

  const query = useSelfRunningQuery<Body>(async callOptions => {
    const answer = await fetchMore(callOptions);
    const failure = options.translateRespError?.(answer);
    if (failure) throw failure;
    return answer.data;
  }, options);

  return { ...query, fetchMore };
}
