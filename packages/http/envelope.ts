/** Response body of the platform's services. Some report success in `success` and `message`, others in `code` and `desc`. */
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

/** Used as `translateRespError` for services that report `success`: any other response is a failure. */
export function errorBySuccess({ data: body }: Response) {
  return body?.success ? undefined : new Error(reasonOf(body, body?.message || body?.desc));
}

/**
 * Creates a `translateRespError` for services that report a `code`: any other code than `successCode` is a failure.
 * `fallback` is the message of an error without a reason.
 */
export function errorByCode(successCode: number, fallback = '') {
  return ({ data: body }: Response) =>
    body?.code === successCode ? undefined : new Error(reasonOf(body, body?.desc || body?.message) || fallback);
}

/** Used as `translateRespError` for services that don't always report success: only a reported failure counts. */
export function errorByRefusal({ data: body }: Response) {
  return isExplicitFailure(body) ? new Error(body?.desc || body?.message || '') : undefined;
}

/** Used as `translateRespError` where a response without data is a failure too, besides a reported one. */
export const errorWithoutData = (response: Response) =>
  errorByRefusal(response) ?? (response.data?.data ? undefined : new Error(''));

/** Used as `translateRespError` for services that return data with a failure code: with data, a response never fails. */
export const errorUnlessGiven = (response: Response) => (response.data?.data ? undefined : errorByRefusal(response));

/** Returns the data of a successful response. Otherwise throws an error with the service's message or the fallback. */
export function dataOf<Data>(body: ResponseEnvelope<Data> | undefined, fallback = '') {
  if (body?.success) return body.data;
  throw new Error(reasonOf(body, body?.message || body?.desc) || fallback);
}

/** Returns the data of a response, or throws the error that `getError` finds in it. */
export function dataUnless<Data>(getError: (response: Response) => Error | undefined, response: Response<Data>) {
  const error = getError(response);
  if (error) throw error;
  return response.data?.data ?? undefined;
}

const isExplicitFailure = (body?: ResponseEnvelope) =>
  body?.success === false || ![undefined, null, 0, 200].includes(body?.code);

/** Returns the reason for a failure, or an empty string if the message reports a success, such as "操作成功". */
export const reasonOf = (body: ResponseEnvelope | undefined, message = '') =>
  !isExplicitFailure(body) && /成功[!！。]?$/.test(message) ? '' : message;
