import type { AxiosResponse } from 'axios';

/** What the platform's services answer. Some tell success in `success` and `message`, others in `code` and `desc`. */
export type ResponseEnvelope<Data = unknown> = {
  success?: boolean;
  message?: string;
  code?: number;
  desc?: string;
  data?: Data | null;
};

/** The body that most list services take. */
export type PageQuery<Param = unknown> = { param: Param; pageNum: number; pageSize: number };

/** The page that they answer. */
export type PageData<Row> = { records: Row[]; totalCount: number };

/** As `translateRespError`, for services that answer `success`. */
export function errorBySuccess({ data: body }: AxiosResponse<ResponseEnvelope>) {
  return body?.success ? undefined : new Error(body?.message || body?.desc || '');
}

/** As `translateRespError`, for services that answer a `code`: `errorByCode(200)`. `otherwise` is told without a reason. */
export function errorByCode(good: number, otherwise = '') {
  return ({ data: body }: AxiosResponse<ResponseEnvelope>) =>
    body?.code === good ? undefined : new Error(body?.desc || body?.message || otherwise);
}

/** As `translateRespError`, for services that name no sign of success: only an outright refusal is a failure. */
export function errorByRefusal({ data: body }: AxiosResponse<ResponseEnvelope>) {
  const isRefused = body?.success === false || ![undefined, null, 0, 200].includes(body?.code);
  return isRefused ? new Error(body?.desc || body?.message || '') : undefined;
}

/** What a successful answer holds; any other becomes an error with the service's message, or else with `otherwise`. */
export function dataOf<Data>(body: ResponseEnvelope<Data> | undefined, otherwise = '') {
  if (body?.success) return body.data;
  throw new Error(body?.message || body?.desc || otherwise);
}
