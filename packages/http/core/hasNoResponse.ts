import { isAxiosError } from 'axios';

/** Whether a request got no response, such as without a network. */
export const hasNoResponse = (error: unknown) => isAxiosError(error) && !error.response;
