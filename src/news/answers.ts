import { Strings } from '@pelloq/business/look';
import type { ResponseEnvelope } from '@pelloq/http';

/** The failure of an answer that leaves the screen nothing to show. */
export function checkAnswer(answer: ResponseEnvelope | null | undefined) {
  const { code, message, data } = answer ?? {};
  if (code !== 200) return new Error(message || Strings.netError);
  const isEmpty = Array.isArray(data) ? data.length === 0 : !data;
  return isEmpty ? new Error(Strings.netError) : undefined;
}
