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

type Answer = Parameters<typeof errorBySuccess>[0];

export function defaultTranslateRespError(answer: Answer) {
  const refusal = errorBySuccess(answer);
  return refusal && new Error(refusal.message || '系统错误');
}

/** The call resolves whatever the service answers: its caller looks at `success`. */
export const useHttpClientWrap = <Data>(request: HttpClientRequest) =>
  useHttpClient<ResponseEnvelope<Data>>({ name: 'audit', ...request });

/** A query of the approval center, which fails as well when its answer tells of a failure. */
export const useHttpQueryWrap = <Data>(options: HttpQueryOptions<ResponseEnvelope<Data>>) =>
  useHttpQuery<ResponseEnvelope<Data>>({
    name: 'audit',
    translateRespError: defaultTranslateRespError,
    ...options,
  });

type Page<Row> = { items?: Row[]; totalRows?: number | string };

/** A list of the approval center, whose services count and name their pages in their own way. */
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
  /** What an answer without data stands for; a failure unless given. */
  empty?: Data;
  translateRespError?: typeof defaultTranslateRespError;
};

/**
 * The answer to one question, sent as soon as there is a question and whenever it changes; the answer to another one
 * never shows. While it is asked again, the answer before stays, also when that fails, which is told in passing.
 */
export function useAnswerTo<Data>(
  request: HttpClientRequest,
  question: HttpCallOptions | undefined,
  { empty, translateRespError = defaultTranslateRespError }: AnswerOptions<Data> = {},
) {
  const send = useHttpClientWrap<Data>(request);
  const { state, run } = useQueryState<{ to?: string; data?: Data }>(question !== undefined, { keepsData: true });
  const asked = question && JSON.stringify(question);
  const [lastAsked, setLastAsked] = useState(asked);
  const isAnswered = state.data !== undefined && state.data.to === asked;
  // Another question may have failed since.
  useReloadFailure(isAnswered && lastAsked === asked ? state.error : null);

  const refetch = useStable(async () => {
    const load = async () => {
      const answer = await send(question);
      const failure = translateRespError(answer);
      if (failure) throw failure;
      const data = answer.data.data ?? empty;
      if (data === undefined) throw new Error('数据异常');
      return { to: asked, data };
    };
    setLastAsked(asked);
    await run(() => askForLatest(load)).catch(() => undefined);
  });

  const ask = useEffectEvent(() => {
    // The answer to another question may still come and take its place.
    if (!isAnswered || state.loading) refetch();
  });
  useEffect(() => {
    if (asked) ask();
  }, [asked]);

  return {
    loading: state.loading,
    called: state.called,
    error: isAnswered ? null : state.error,
    data: isAnswered ? state.data?.data : undefined,
    refetch,
  };
}
