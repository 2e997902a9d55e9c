/**
 * Response body of the platform's services. Some report success in `success` and `message`, others in `code` and
 * `desc`.
 */
export type ResponseEnvelope<Data = unknown> = {
  success?: boolean;
  message?: string;
  code?: number;
  desc?: string;
  data?: Data | null;
};

/** Request body of most list services. */
export type PageQuery<Param = unknown> = { param: Param; pageNum: number; pageSize: number };

/** Page returned by most list services. */
export type PageData<Row> = { records: Row[]; totalCount: number };

type Response<Data = unknown> = { data: ResponseEnvelope<Data> };

/** Returns an error unless the response reports `success`. For services that always send this field. */
export function getErrorUnlessSuccess({ data: body }: Response) {
  return body?.success ? undefined : new Error(getFailureReason(body, body?.message || body?.desc));
}

/**
 * Returns a function that checks the `code` of a response. It returns an error for any other code than `successCode`.
 * `fallback` is the message if the response contains no reason.
 */
export function createResponseCodeCheck(successCode: number, fallback = '') {
  return ({ data: body }: Response) =>
    body?.code === successCode ? undefined : new Error(getFailureReason(body, body?.desc || body?.message) || fallback);
}

/** Returns an error only if the response reports a failure. For services that don't always report a success. */
export function getExplicitError({ data: body }: Response) {
  return isExplicitFailure(body) ? new Error(body?.desc || body?.message || '') : undefined;
}

/** Returns an error if the response reports a failure, or if it contains no data. */
export const getFailureOrNoDataError = (response: Response) =>
  getExplicitError(response) ?? (response.data?.data ? undefined : new Error(''));

/**
 * Returns an error if the response reports a failure, unless it contains data. For services that send a failure code
 * together with valid data.
 */
export const getExplicitErrorIfNoData = (response: Response) =>
  response.data?.data ? undefined : getExplicitError(response);

/** Returns the data of a successful response. Otherwise throws an error with the service's message or the fallback. */
export function getDataOrThrow<Data>(body: ResponseEnvelope<Data> | undefined, fallback = '') {
  if (body?.success) return body.data;
  throw new Error(getFailureReason(body, body?.message || body?.desc) || fallback);
}

/** Returns the data of a response, or throws the error that `getError` finds in it. */
export function getCheckedData<Data>(getError: (response: Response) => Error | undefined, response: Response<Data>) {
  const error = getError(response);
  if (error) throw error;
  return response.data?.data ?? undefined;
}

const isExplicitFailure = (body?: ResponseEnvelope) =>
  body?.success === false || ![undefined, null, 0, 200].includes(body?.code);

/** Returns the reason for a failure, or an empty string if the message reports a success, such as "操作成功". */
export const getFailureReason = (body: ResponseEnvelope | undefined, message = '') =>
  !isExplicitFailure(body) && /成功[!！。]?$/.test(message) ? '' : message;
