import { isAxiosError } from 'axios';

/** Whether the app has said already why a request failed, as with an expired sign-in: its caller adds nothing. */
export const wasTold = (failure: unknown) => isAxiosError(failure) && failure.message === '';
