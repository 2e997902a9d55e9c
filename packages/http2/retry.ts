import { isSignInExpired } from '@pelloq/http/core';
import { isCancel } from 'axios';

export type RetryOptions = {
  /** How often a failed request is sent again. */
  retryCount?: number;
  /** Milliseconds between the attempts; 0 waits 2, 4, 8, 16 and then 30 seconds. */
  retryInterval?: number;
};

/** The one call of a query that waits for its next attempt. */
export type RetryPause = { end?: () => void };

/** Any newer attempt of the same query ends the pause, and so does the screen; the waiting call then fails. */
export async function sendWithRetry<Answer>(
  send: () => Promise<Answer>,
  { retryCount = 0, retryInterval = 0 }: RetryOptions,
  pause: RetryPause,
  screen: AbortSignal,
): Promise<Answer> {
  for (let attempt = 1; ; attempt += 1) {
    pause.end?.();
    try {
      return await send();
    } catch (failure) {
      if (attempt > retryCount || screen.aborted || isCancel(failure) || isSignInExpired(failure)) throw failure;
      await new Promise<void>((resolve, reject) => {
        const timer = setTimeout(resolve, retryInterval || Math.min(1000 * 2 ** attempt, 30_000));
        pause.end = () => {
          clearTimeout(timer);
          reject(failure);
        };
        screen.onabort = pause.end;
      });
    }
  }
}
