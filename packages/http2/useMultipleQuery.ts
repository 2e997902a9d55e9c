import { useStableCallback } from '@pelloq/hooks';
import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { assertPathWithoutHost, type HttpClientRequest } from '@pelloq/http/core';
import { type QueryOnMountOptions, useQueryOnMount } from '@pelloq/http/useQueryOnMount';

export type MultipleQueryOptions<Body> = QueryOnMountOptions<Body[]> & {
  infos: Pick<HttpClientRequest, 'method' | 'url' | 'option'>[];
  name?: HttpClientRequest['name'];
};

/**
 * Sends several requests as one query, which fails if any of them fails. `data` contains the response bodies in the
 * order of `infos`.
 */
export function useMultipleQuery<Body = ResponseEnvelope>({ infos, name, ...options }: MultipleQueryOptions<Body>) {
  if (!Array.isArray(infos) || infos.length === 0) throw new Error('请求数组为空');
  for (const { url } of infos) assertPathWithoutHost(url);

  const call = useHttpClient<Body>({ name });
  const fetchMore = useStableCallback(() =>
    Promise.all(infos.map(({ method, url, option }) => call({ method, url, ...option }))),
  );
  const query = useQueryOnMount(async () => (await fetchMore()).map(response => response.data), options);

  return { ...query, fetchMore };
}
