import { isAxiosError } from 'axios';

/** A refusal that nobody is told about: its service has nothing to say either. */
export class SilentRefusal extends Error {}

/** Whether the app has said already why a request failed, as with an expired sign-in: its caller adds nothing. */
export const wasTold = (failure: unknown) =>
  failure instanceof SilentRefusal || (isAxiosError(failure) && failure.message === '');

/** Whether a request failed by itself, rather than being refused by what its service answered. */
export const isRequestFailure = (failure: unknown) => isAxiosError(failure);
