import { useRequestState, useStableCallback } from '@pelloq/hooks';
import {
  getErrorUnlessSuccess,
  type HttpClientRequest,
  type HttpQueryOptions,
  type QueryPagingOptions,
  type ResponseEnvelope,
  repeatRequestIfDataChanged,
  useHttpClient,
  useHttpQuery,
  useQueryPaging,
} from '@pelloq/http';
import type { HttpCallOptions } from '@pelloq/http/core';
import { useReloadFailureToast } from '@pelloq/ui-kit/toast';
import { useEffect, useEffectEvent, useState } from 'react';

type ServiceResponse = Parameters<typeof getErrorUnlessSuccess>[0];

export function defaultTranslateRespError(response: ServiceResponse) {
  const error = getErrorUnlessSuccess(response);
  return error && new Error(error.message || '系统错误');
}

/**
 * Returns a function that sends a request to the approval center. It also resolves if the response reports an error, so
 * the caller has to check `success`.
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

/**
 * Loads a list of the approval center page by page. The approval center's services have their own names for the paging
 * fields.
 */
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
  /** Data to return if the response contains none. Without `empty`, a response without data counts as an error. */
  empty?: Data;
  translateRespError?: typeof defaultTranslateRespError;
};

/**
 * Sends a request as soon as `options` is given, and again whenever `options` changes. Never returns data that was
 * loaded for other options.
 *
 * When the same options are reloaded, the previous data stays visible. If this fails, a toast shows the error.
 */
export function useParameterizedQuery<Data>(
  request: HttpClientRequest,
  options: HttpCallOptions | undefined,
  { empty, translateRespError = defaultTranslateRespError }: AnswerOptions<Data> = {},
) {
  const send = useHttpClientWrap<Data>(request);
  const { state, run } = useRequestState<{ key?: string; data?: Data }>(options !== undefined, { keepsData: true });
  const optionsKey = options && JSON.stringify(options);
  const [lastOptionsKey, setLastOptionsKey] = useState(optionsKey);
  const isCurrent = state.data !== undefined && state.data.key === optionsKey;
  // Only shows errors of the current options. After changing to other options and back, `state.error` may still belong
  // to the other ones.
  useReloadFailureToast(isCurrent && lastOptionsKey === optionsKey ? state.error : null);

  const refetch = useStableCallback(async () => {
    const load = async () => {
      const response = await send(options);
      const error = translateRespError(response);
      if (error) throw error;
      const data = response.data.data ?? empty;
      if (data === undefined) throw new Error('数据异常');
      return { key: optionsKey, data };
    };
    setLastOptionsKey(optionsKey);
    await run(() => repeatRequestIfDataChanged(load)).catch(() => undefined);
  });

  const loadIfNeeded = useEffectEvent(() => {
    // If a request for other options is still pending, its response would replace the data. A new request prevents
    // this.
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
