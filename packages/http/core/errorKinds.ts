import { isAxiosError } from 'axios';

/** An error that is never shown to the user. */
export class SilentError extends Error {}

/** Whether the user already knows of an error, such as an expired sign-in. The caller then shows no message. */
export const wasErrorShown = (error: unknown) =>
  error instanceof SilentError || (isAxiosError(error) && error.message === '');

/** Whether the HTTP request failed. Otherwise the service returned a response that reports a failure. */
export const isHttpRequestError = (error: unknown) => isAxiosError(error);
