import { dataOf, type ResponseEnvelope } from '@pelloq/http';

/** What a successful reply holds; a refused one becomes an error. The older services put one envelope into the other. */
export function unwrapReply<Data>(reply?: ResponseEnvelope): Data | null | undefined {
  const data = dataOf(reply, '操作失败');
  return isEnvelope(data) ? unwrapReply<Data>(data) : (data as Data);
}

const isEnvelope = (data: unknown): data is ResponseEnvelope =>
  typeof data === 'object' && data !== null && 'success' in data && typeof data.success === 'boolean';
