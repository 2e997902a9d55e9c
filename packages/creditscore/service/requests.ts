import {
  createResponseCodeCheck,
  getFailureReason,
  type RecordListRequest,
  type ResponseEnvelope,
  useRecordList,
} from '@pelloq/http';
import type { AxiosResponse } from 'axios';
import { Strings } from '../look';

/**
 * Returns an error if the `code` in a response of the evaluation service isn't 200. Can be passed as
 * `translateRespError`. Use `getExplicitErrorIfNoData` for endpoints whose responses may have no `code`.
 */
export const getEvaluationResponseError = createResponseCodeCheck(200, Strings.operationError);

/**
 * Returns an error if the request failed or the response contains no data. Use it when a screen can't render without
 * the data.
 */
export const getMissingDataError = (response: AxiosResponse<ResponseEnvelope>) =>
  getEvaluationResponseError(response) ?? (response.data.data === undefined ? new Error(Strings.netError) : undefined);

/** Returns the data of an evaluation service response. Throws an error with the reason if the request failed. */
export function unwrapEvaluationResponse<Data>(body?: ResponseEnvelope<Data>) {
  const error = getEvaluationResponseError({ data: body ?? {} });
  if (error) throw error;
  return body?.data as Data;
}

/**
 * Returns the data of a response, or throws an error if there is none. Also works for endpoints whose responses have no
 * `code`.
 */
export function getRequiredData<Data>(body?: ResponseEnvelope<Data>, fallbackMessage: string = Strings.netError) {
  if (body?.data && body.success !== false) return body.data;
  throw new Error(getFailureReason(body, body?.desc || body?.message) || fallbackMessage);
}

/** Loads a paged list from the evaluation service. */
export const useListFromEvaluationService = <Row, Filter extends object = object>(
  request: Omit<RecordListRequest<Row, Filter>, 'name'>,
) => useRecordList<Row, Filter>({ name: 'creditscore', translateRespError: getEvaluationResponseError, ...request });
