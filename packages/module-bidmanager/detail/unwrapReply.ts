import { dataOf, type ResponseEnvelope } from '@pelloq/http';
import { SilentRefusal } from '@pelloq/http/core';

const failed = '操作失败';

/** What a successful reply holds; a refused one becomes an error. The older services put one envelope into the other. */
export function unwrapReply<Data>(reply?: ResponseEnvelope): Data | null | undefined {
  const data = dataOf(reply, failed);
  return isEnvelope(data) ? unwrapReply<Data>(data) : (data as Data);
}

const isEnvelope = (data: unknown): data is ResponseEnvelope =>
  typeof data === 'object' && data !== null && 'success' in data && typeof data.success === 'boolean';

/**
 * Passes a reply only if something was written. These services also refuse within a successful reply: by nothing, by a
 * plain no, or by whatever else it holds that doesn't speak of success. The reply comes with its nulls.
 */
export function checkWritten(reply?: ResponseEnvelope) {
  const data = dataOf(reply, failed) ?? undefined;
  if (data === undefined) throw new Error(reply?.desc || failed);
  const result = isEmpty(data) ? data : (unwrapReply(data) ?? true);
  if (!result) throw new SilentRefusal();
}

/** Whether it says nothing beyond itself: yes, no, a number, or a text, list or record without contents. */
const isEmpty = (value: unknown) => Object.keys(Object(value)).length === 0;
