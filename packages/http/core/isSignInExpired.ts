/*
 * Only an HTTP 401 answer counts; failures without a response don't.
 */
import { isAxiosError } from 'axios';

export function isSignInExpired(error: unknown) {
  return isAxiosError(error) && error.response?.status === 401;
}
