import { isAxiosError } from 'axios';

export function isSignInExpired(failure: unknown) {
  return isAxiosError(failure) && failure.response?.status === 401;
}
