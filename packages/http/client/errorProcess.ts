import { toError } from '@pelloq/hooks';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { type AxiosError, isAxiosError } from 'axios';
import { getUserFacingErrorMessage } from '../core/getUserFacingErrorMessage';
import type { ResponseEnvelope } from '../envelope';
import { KEYS_USER_TOKEN, readToken } from '../session';

export type ErrorHandlers = {
  /** Called with the HTTP status when the sign-in has expired, before `onSignInExpired`. */
  tokenInvalid?: (status: number) => void;
  /**
   * Called when the sign-in has expired, after the user's tokens have been deleted. Has to show the message and open
   * the login.
   */
  onSignInExpired?: (message: string) => void;
  /**
   * Called when the user lacks a permission. Returns true if the handler tells the user, so that the error needs no
   * message.
   */
  onRefused?: () => boolean;
};

/**
 * Converts a failure to an error with a message for the user. The message is empty if the user was already notified.
 */
export function errorProcess(failure: unknown, handlers: ErrorHandlers): Error {
  const error = toError(failure);
  const status = isAxiosError(failure) ? failure.response?.status : undefined;

  if (isAxiosError(failure) && status === 401) {
    if (!isFromEarlierSignIn(failure)) endSignIn(failure, handlers);
    // The error needs no message, because `onSignInExpired` has already told the user.
    error.message = '';
  } else if (isAxiosError(failure) && status === 403) {
    const { desc, message }: ResponseEnvelope = failure.response?.data ?? {};
    error.message = handlers.onRefused?.() ? '' : getUserFacingErrorMessage(desc || message);
  } else if (isTimeout(error)) {
    error.message = '请求超时';
  } else if (error.message.includes('Network Error')) {
    error.message = '网络错误';
  } else {
    error.message = '系统错误';
  }
  return error;
}

/** Android reports a timeout as a network error, and reveals the cause only in the request's response field. */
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
