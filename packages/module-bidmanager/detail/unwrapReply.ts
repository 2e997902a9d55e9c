import { getErrorUnlessSuccess, getExplicitError, getFailureReason, type ResponseEnvelope } from '@pelloq/http';
import { SilentError } from '@pelloq/http/core';

const DEFAULT_ERROR = '操作失败';

/** Returns the data of a response. Throws the error that `getError` finds in it. */
function getData(response: ResponseEnvelope | undefined, getError: typeof getErrorUnlessSuccess) {
  const error = getError({ data: response ?? {} });
  if (error) throw new Error(error.message || DEFAULT_ERROR);
  return response?.data ?? undefined;
}

/** Returns the data of a successful response. Unwraps nested envelopes, which the older services send. */
export function unwrapReply<Data>(response?: ResponseEnvelope, getError = getErrorUnlessSuccess): Data | undefined {
  const data = getData(response, getError);
  return isEnvelope(data) ? unwrapReply<Data>(data) : (data as Data);
}

const isEnvelope = (data: unknown): data is ResponseEnvelope =>
  typeof data === 'object' && data !== null && 'success' in data && typeof data.success === 'boolean';

/**
 * Throws an error unless the response confirms that the change was saved. Some services report a failure without an
 * error code: with missing data, a falsy value, or data without a success flag. Null fields must still be in the
 * response, because an empty object counts as a success.
 */
export function assertWriteSucceeded(response?: ResponseEnvelope) {
  const data = getData(response, getExplicitError);
  if (data === undefined) throw new Error(getFailureReason(response, response?.desc) || DEFAULT_ERROR);
  const result = isEmpty(data) ? data : (unwrapReply(data) ?? true);
  if (!result) throw new SilentError();
}

/** Whether a value is null, a boolean, a number, or an empty string, array or object. */
const isEmpty = (value: unknown) => Object.keys(Object(value)).length === 0;
