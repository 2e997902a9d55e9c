import { isAxiosError } from 'axios';

/** Whether a request found no service, as without a network. */
export const isUnanswered = (failure: unknown) => isAxiosError(failure) && !failure.response;
