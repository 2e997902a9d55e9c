import { toError } from '@pelloq/hooks';
import { type AxiosResponse, isAxiosError } from 'axios';
import { isRecord } from '../schema/records';
import type { Values } from '../schema/types';

export type PageResponse = { status: number; statusText: string; headers: Values; data: unknown };

// Page code gets reduced copies of responses and errors. The HTTP client's own objects also contain the request headers
// with the sign-in token. Cookies may contain the token too, and only browsers hide them from scripts.

export const toPageCodeResponse = ({ status, statusText, headers, data }: AxiosResponse): PageResponse => ({
  status,
  statusText,
  headers: { ...headers, 'set-cookie': undefined },
  data,
});

/**
 * Converts headers from page code to strings. If a header were a function, the HTTP client would call it with all
 * request headers, including the sign-in token.
 */
export const toHeaderStrings = (headers?: object): Record<string, string> =>
  Object.fromEntries(Object.entries(headers ?? {}).map(([name, value]) => [name, value && String(value)]));

export function toPageCodeError(failure: unknown): Error & { code?: string; response?: PageResponse } {
  const { message, name } = toError(failure);
  const read = Object.assign(new Error(message), { name });
  if (!isAxiosError(failure)) return read;
  return Object.assign(read, {
    code: failure.code,
    response: failure.response && toPageCodeResponse(failure.response),
  });
}

/**
 * Returns the error message of a failed response. Returns undefined on success and for status 404, which doesn't count
 * as a failure.
 */
export function getResponseErrorMessage(answer?: Pick<PageResponse, 'status' | 'data'>): string | undefined {
  const { success, message } = isRecord(answer?.data) ? answer.data : {};
  const isRefused = !answer || success === false || answer.status >= 300;
  if (!isRefused || answer?.status === 404) return undefined;
  return (success === false && typeof message === 'string' && message) || '数据加载失败';
}
