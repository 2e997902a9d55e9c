import { errorByCode, type ResponseEnvelope } from '@pelloq/http';
import { Strings } from '@pelloq/look';

const refusalOf = errorByCode(200, Strings.netError);

/** The failure of an answer that leaves the screen nothing to show. */
export function checkAnswer(answer: ResponseEnvelope | null | undefined) {
  const data = answer?.data;
  const isEmpty = Array.isArray(data) ? data.length === 0 : !data;
  return refusalOf({ data: answer ?? {} }) ?? (isEmpty ? new Error(Strings.netError) : undefined);
}
