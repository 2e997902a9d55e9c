import { toError } from '@pelloq/hooks';
import { type AxiosResponse, isAxiosError } from 'axios';
import { isRecord } from '../schema/records';
import type { Values } from '../schema/types';

export type PlainAnswer = { status: number; statusText: string; headers: Values; data: unknown };

// Page code reads answers and failures, and the client's own also hold the headers that were sent. Cookies, which may tell who
// is signed in, are kept from scripts by browsers alone.

export const readAnswer = ({ status, statusText, headers, data }: AxiosResponse): PlainAnswer => ({
  status,
  statusText,
  headers: { ...headers, 'set-cookie': undefined },
  data,
});

/**
 * Headers that page code gives, as texts. The client calls functions that it finds among them, on the record that also
 * tells who is signed in.
 */
export const readHeaders = (headers?: object): Record<string, string> =>
  Object.fromEntries(Object.entries(headers ?? {}).map(([name, value]) => [name, value && String(value)]));

export function readFailure(failure: unknown): Error & { code?: string; response?: PlainAnswer } {
  const { message, name } = toError(failure);
  const read = Object.assign(new Error(message), { name });
  if (!isAxiosError(failure)) return read;
  return Object.assign(read, { code: failure.code, response: failure.response && readAnswer(failure.response) });
}

/** Why a service keeps back what it was asked for; nothing when it has answered, be it that there is no such record. */
export function refusalOf(answer?: Pick<PlainAnswer, 'status' | 'data'>): string | undefined {
  const { success, message } = isRecord(answer?.data) ? answer.data : {};
  const isRefused = !answer || success === false || answer.status >= 300;
  if (!isRefused || answer?.status === 404) return undefined;
  return (success === false && typeof message === 'string' && message) || '数据加载失败';
}
