import { type AxiosResponse, isAxiosError } from 'axios';
import type { Values } from '../schema/types';

export type PlainAnswer = { status: number; statusText: string; headers: Values; data: unknown };

// Page code reads answers and failures, and the client's own also hold the headers that were sent.

export const readAnswer = ({ status, statusText, headers, data }: AxiosResponse): PlainAnswer => ({
  status,
  statusText,
  headers: { ...headers },
  data,
});

export function readFailure(failure: unknown): Error & { code?: string; response?: PlainAnswer } {
  const { message, name } = failure instanceof Error ? failure : new Error(String(failure));
  const read = Object.assign(new Error(message), { name });
  if (!isAxiosError(failure)) return read;
  return Object.assign(read, { code: failure.code, response: failure.response && readAnswer(failure.response) });
}
