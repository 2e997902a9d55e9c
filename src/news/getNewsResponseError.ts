import { createResponseCodeCheck, type ResponseEnvelope } from '@pelloq/http';
import { Strings } from '@pelloq/look';

const getServiceError = createResponseCodeCheck(200, Strings.netError);

/** Returns the error of a response, or a general error if it contains no data to show. */
export function getNewsResponseError(body: ResponseEnvelope | null | undefined) {
  const data = body?.data;
  const isEmpty = Array.isArray(data) ? data.length === 0 : !data;
  return getServiceError({ data: body ?? {} }) ?? (isEmpty ? new Error(Strings.netError) : undefined);
}
