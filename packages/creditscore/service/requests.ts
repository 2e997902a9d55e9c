import { errorByCode, type RecordListRequest, type ResponseEnvelope, reasonOf, useRecordList } from '@pelloq/http';
import type { AxiosResponse } from 'axios';
import { Strings } from '../look';

/**
 * For `translateRespError`: what the evaluation service answers when it refuses. Its paths that promise no code take
 * `errorUnlessGiven`.
 */
export const refusalOf = errorByCode(200, Strings.operationError);

/** As `refusalOf`, for what a screen can't do without. */
export const missingOf = (answer: AxiosResponse<ResponseEnvelope>) =>
  refusalOf(answer) ?? (answer.data.data === undefined ? new Error(Strings.netError) : undefined);

/** What a successful answer of the evaluation service holds; any other becomes an error that says why. */
export function resultOf<Data>(body?: ResponseEnvelope<Data>) {
  const refusal = refusalOf({ data: body ?? {} });
  if (refusal) throw refusal;
  return body?.data as Data;
}

/** What a path gives that promises no code. Nothing is a failure. */
export function recordOf<Data>(body?: ResponseEnvelope<Data>, otherwise: string = Strings.netError) {
  if (body?.data && body.success !== false) return body.data;
  throw new Error(reasonOf(body, body?.desc || body?.message) || otherwise);
}

/** The usual paged list, from the evaluation service. */
export const useCreditList = <Row, Filter extends object = object>(
  request: Omit<RecordListRequest<Row, Filter>, 'name'>,
) => useRecordList<Row, Filter>({ name: 'creditscore', translateRespError: refusalOf, ...request });
