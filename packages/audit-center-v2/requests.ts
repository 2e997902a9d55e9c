import {
  errorBySuccess,
  type HttpClientRequest,
  type HttpQueryOptions,
  type QueryPagingOptions,
  type ResponseEnvelope,
  useHttpClient,
  useHttpQuery,
  useQueryPaging,
} from '@pelloq/http';

type Answer = Parameters<typeof errorBySuccess>[0];

export function defaultTranslateRespError(answer: Answer) {
  const refusal = errorBySuccess(answer);
  return refusal && new Error(refusal.message || '系统错误');
}

/** The call resolves whatever the service answers: its caller looks at `success`. */
export const useHttpClientWrap = <Data>(request: HttpClientRequest) =>
  useHttpClient<ResponseEnvelope<Data>>({ name: 'audit', ...request });

export const useHttpQueryWrap = <Data>(options: HttpQueryOptions<ResponseEnvelope<Data>>) =>
  useHttpQuery<ResponseEnvelope<Data>>({
    name: 'audit',
    translateRespError: defaultTranslateRespError,
    ...options,
  });

type Page<Row> = { items?: Row[]; totalRows?: number | string };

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
        const { items, totalRows = 0 } = (data ?? {}) as Page<Row>;
        return { list: Array.isArray(items) ? items : [], total: Number(totalRows) };
      },
      ...options,
    },
  );
