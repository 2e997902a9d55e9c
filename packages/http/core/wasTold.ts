import { isAxiosError } from 'axios';

/** Whether the app has said already why a request failed, as with an expired sign-in: its caller adds nothing. */
export const wasTold = (failure: unknown) => isAxiosError(failure) && failure.message === '';

/** Whether a request failed by itself, rather than being refused by what its service answered. */
export const isRequestFailure = (failure: unknown) => isAxiosError(failure);
