import { toError } from '@pelloq/hooks';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { type AxiosError, isAxiosError } from 'axios';
import { messageOf } from '../core/messageOf';
import type { ResponseEnvelope } from '../envelope';
import { KEYS_USER_TOKEN, readToken } from '../session';

export type ErrorHandlers = {
  /** Told of an expired sign-in too, by its status. */
  tokenInvalid?: (status: number) => void;
  /** The user has been signed out and is to be told so and led to the login. */
  onSignInExpired?: (message: string) => void;
  /** The user may not do this. Gives whether he is told, now or as soon as that can be shown. */
  onRefused?: () => boolean;
};

/** Turns whatever went wrong into the error that the caller gets, with a text that a user can read. */
export function errorProcess(failure: unknown, handlers: ErrorHandlers): Error {
  const error = toError(failure);
  const status = isAxiosError(failure) ? failure.response?.status : undefined;

  if (isAxiosError(failure) && status === 401) {
    if (!isFromEarlierSignIn(failure)) endSignIn(failure, handlers);
    // The user has been told already.
    error.message = '';
  } else if (isAxiosError(failure) && status === 403) {
    const { desc, message }: ResponseEnvelope = failure.response?.data ?? {};
    error.message = handlers.onRefused?.() ? '' : messageOf(desc || message);
  } else if (isTimeout(error)) {
    error.message = '请求超时';
  } else if (error.message.includes('Network Error')) {
    error.message = '网络错误';
  } else {
    error.message = '系统错误';
  }
  return error;
}

/** Android tells it as a lost network, and only in the place of the answer what it was. */
const isTimeout = (error: Error) =>
  error.message.includes('timeout') || (isAxiosError(error) && error.request?._response === 'timeout');

function isFromEarlierSignIn({ config }: AxiosError) {
  const stored = readToken();
  return stored !== undefined && config?.headers.get('token') !== stored.accToken;
}

function endSignIn({ response }: AxiosError<ResponseEnvelope & { error_msg?: string }>, handlers: ErrorHandlers) {
  KeyValueStorage.removeItem(KEYS_USER_TOKEN);
  handlers.tokenInvalid?.(401);
  const { desc, error_msg } = response?.data ?? {};
  handlers.onSignInExpired?.(desc || error_msg || '登录信息已过期\n请重新登录');
}
