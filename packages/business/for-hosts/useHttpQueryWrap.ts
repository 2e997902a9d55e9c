/*
 * Adapts `useHttpQuery` by wrapping the completion callback on the way in and replacing `data` and
 * `runAsync` on the way out.
 */
import type { ResponseEnvelope } from '@pelloq/http';
import type { HttpCallOptions, SentRequest } from '@pelloq/http/core';
import { type HttpQueryOptions, useHttpQuery } from '@pelloq/http2';

export type HttpQueryWrapOptions<Body> = Omit<HttpQueryOptions<Body>, 'onCompleted'> & {
  onCompleted?: (error: Error | null, body?: Body, request?: SentRequest) => void;
};

/**
 * Like `useHttpQuery`, but returns response bodies instead of responses. Only `refetch` resolves with the full
 * response.
 */
export function useHttpQueryWrap<Body = ResponseEnvelope>({ onCompleted, ...options }: HttpQueryWrapOptions<Body>) {
  const query = useHttpQuery<Body>({
    ...options,
    // The body is undefined if the request ended without a response.
    onCompleted: (error, response, request) => onCompleted?.(error, response?.data, request),
  });

  // The spread has to come first, or the original `data` and `runAsync` would overwrite the
  // versions below.
  return {
    ...query,
    data: query.data?.data,
    runAsync: async (callOptions?: HttpCallOptions) => (await query.runAsync(callOptions)).data,
  };
}
