import { useQueryState, useStable } from '@pelloq/hooks';
import {
  askForLatest,
  errorBySuccess,
  type HttpClientRequest,
  type HttpQueryOptions,
  type QueryPagingOptions,
  type ResponseEnvelope,
  useHttpClient,
  useHttpQuery,
  useQueryPaging,
} from '@pelloq/http';
import type { HttpCallOptions } from '@pelloq/http/core';
import { useReloadFailure } from '@pelloq/ui-kit/toast';
import { useEffect, useEffectEvent, useState } from 'react';

type ServiceResponse = Parameters<typeof errorBySuccess>[0];

export function defaultTranslateRespError(response: ServiceResponse) {
  const error = errorBySuccess(response);
  return error && new Error(error.message || '系统错误');
}

/**
 * Returns a request function for the approval center. It also resolves for error responses, so the caller has to check
 * `success`.
 */
export const useHttpClientWrap = <Data>(request: HttpClientRequest) =>
  useHttpClient<ResponseEnvelope<Data>>({ name: 'audit', ...request });

/** Runs a query of the approval center. Fails if the response reports an error. */
export const useHttpQueryWrap = <Data>(options: HttpQueryOptions<ResponseEnvelope<Data>>) =>
  useHttpQuery<ResponseEnvelope<Data>>({
    name: 'audit',
    translateRespError: defaultTranslateRespError,
    ...options,
  });

type Page<Row> = { items?: Row[]; totalRows?: number | string };

/** Loads a list of the approval center page by page. Its services use their own names for the paging fields. */
export const useQueryPagingWrap = <Row, Data = Page<Row>>(
  request: HttpClientRequest,
  options?: QueryPagingOptions<Row, ResponseEnvelope<Data>>,
) =>
  useQueryPaging<Row, ResponseEnvelope<Data>>(
    { name: 'audit', method: 'POST', ...request },
    {
      translateRespError: defaultTranslateRespError,
      onRequestInterceptor: (pageNo, pageSize, option) => ({ data: { pageNo, pageSize, ...option.data } }),
      mapPagingResult({ data }) {
        const { items, totalRows } = (data ?? {}) as Page<Row>;
        return { list: items, total: totalRows };
      },
      ...options,
    },
  );

type AnswerOptions<Data> = {
  /** Data to use if the response contains none. Without it, such a response counts as an error. */
  empty?: Data;
  translateRespError?: typeof defaultTranslateRespError;
};

/**
 * Runs a query as soon as `options` is given, and again whenever it changes. Never returns data for other options.
 * During a reload, the previous data stays. If the reload fails, it stays as well and a toast shows the error.
 */
export function useAnswerTo<Data>(
  request: HttpClientRequest,
  options: HttpCallOptions | undefined,
  { empty, translateRespError = defaultTranslateRespError }: AnswerOptions<Data> = {},
) {
  const send = useHttpClientWrap<Data>(request);
  const { state, run } = useQueryState<{ key?: string; data?: Data }>(options !== undefined, { keepsData: true });
  const optionsKey = options && JSON.stringify(options);
  const [lastOptionsKey, setLastOptionsKey] = useState(optionsKey);
  const isCurrent = state.data !== undefined && state.data.key === optionsKey;
  // The error can belong to other options that were requested later.
  useReloadFailure(isCurrent && lastOptionsKey === optionsKey ? state.error : null);

  const refetch = useStable(async () => {
    const load = async () => {
      const response = await send(options);
      const error = translateRespError(response);
      if (error) throw error;
      const data = response.data.data ?? empty;
      if (data === undefined) throw new Error('数据异常');
      return { key: optionsKey, data };
    };
    setLastOptionsKey(optionsKey);
    await run(() => askForLatest(load)).catch(() => undefined);
  });

  const loadIfNeeded = useEffectEvent(() => {
    // A pending response for other options could still replace the data.
    if (!isCurrent || state.loading) refetch();
  });
  useEffect(() => {
    if (optionsKey) loadIfNeeded();
  }, [optionsKey]);

  return {
    loading: state.loading,
    called: state.called,
    error: isCurrent ? null : state.error,
    data: isCurrent ? state.data?.data : undefined,
    refetch,
  };
}
