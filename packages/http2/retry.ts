import { isSignInExpired } from '@pelloq/http/core';
import { isCancel } from 'axios';

export type RetryOptions = {
  /** Maximum number of retries after a failed request. */
  retryCount?: number;
  /** Milliseconds between attempts. With 0, the delays are 2, 4, 8, 16 and then always 30 seconds. */
  retryInterval?: number;
};

/** Pending retry of a query. `end` cancels it. */
export type PendingRetry = { end?: () => void };

/**
 * Sends a request and retries it after failures. If the screen closes or the same query is sent again, a pending retry
 * is cancelled, and the promise rejects.
 */
export async function sendWithRetry<Result>(
  send: () => Promise<Result>,
  { retryCount = 0, retryInterval = 0 }: RetryOptions,
  pause: PendingRetry,
  screen: AbortSignal,
): Promise<Result> {
  for (let attempt = 1; ; attempt += 1) {
    pause.end?.();
    try {
      return await send();
    } catch (error) {
      if (attempt > retryCount || screen.aborted || isCancel(error) || isSignInExpired(error)) throw error;
      await new Promise<void>((resolve, reject) => {
        const timer = setTimeout(resolve, retryInterval || Math.min(1000 * 2 ** attempt, 30_000));
        pause.end = () => {
          clearTimeout(timer);
          reject(error);
        };
        screen.onabort = pause.end;
      });
    }
  }
}
