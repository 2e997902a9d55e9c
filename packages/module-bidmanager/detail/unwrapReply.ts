import { errorByRefusal, errorBySuccess, type ResponseEnvelope, reasonOf } from '@pelloq/http';
import { SilentRefusal } from '@pelloq/http/core';

const failed = '操作失败';

/** What a reply holds; one that `errorOf` takes for refused becomes an error. */
function contentOf(reply: ResponseEnvelope | undefined, errorOf: typeof errorBySuccess) {
  const refusal = errorOf({ data: reply ?? {} });
  if (refusal) throw new Error(refusal.message || failed);
  return reply?.data ?? undefined;
}

/** What a successful reply holds. The older services put one envelope into the other. */
export function unwrapReply<Data>(reply?: ResponseEnvelope, errorOf = errorBySuccess): Data | undefined {
  const data = contentOf(reply, errorOf);
  return isEnvelope(data) ? unwrapReply<Data>(data) : (data as Data);
}

const isEnvelope = (data: unknown): data is ResponseEnvelope =>
  typeof data === 'object' && data !== null && 'success' in data && typeof data.success === 'boolean';

/**
 * Passes a reply only if something was written, which its data tells: these services also refuse by nothing, by a plain
 * no, or by whatever else it holds that doesn't speak of success. The reply comes with its nulls.
 */
export function checkWritten(reply?: ResponseEnvelope) {
  const data = contentOf(reply, errorByRefusal);
  if (data === undefined) throw new Error(reasonOf(reply, reply?.desc) || failed);
  const result = isEmpty(data) ? data : (unwrapReply(data) ?? true);
  if (!result) throw new SilentRefusal();
}

/** Whether it says nothing beyond itself: yes, no, a number, or a text, list or record without contents. */
const isEmpty = (value: unknown) => Object.keys(Object(value)).length === 0;
