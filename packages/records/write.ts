import { useStableCallback } from '@pelloq/hooks';
import { getUserFacingErrorMessage, wasErrorShown } from '@pelloq/http/core';
import { invalidateRecords, reloadRecords } from '@pelloq/http/writes';
import { useBlockScreenWhile, useMarkScreenSubmitting } from '@pelloq/ui-kit/loading';
import { Toast } from '@pelloq/ui-kit/toast';
import { useId, useState } from 'react';
import { isWritePending, markWriteEnded, markWriteStarted, useWriteStatus } from './changes';
import { type Reopen, useReopenFormAfterFailure } from './reopen-form-after-failure';

export { toWriteRequest } from '@pelloq/http/toWriteRequest';
export { useReloadAfterWrites } from '@pelloq/http/useReloadAfterWrites';

type Messages = {
  /** Error message if the failure has no reason that users can understand. */
  failed?: string;
  /** Formats the error message if the failure has a reason, for example as "提交失败：" followed by the reason. */
  sentence?: (reason: string) => string;
  /** Message after a success. */
  done?: string;
  /** Whether the toasts have no icon. */
  plain?: boolean;
};

type WriteOptions<Args extends unknown[]> = Messages & {
  /**
   * Name of what is changed, such as a record with its ID. While a change is pending, no other one with the same name
   * can start, not even from another screen.
   */
  subject?: string;
  /**
   * Loaded record to which the buttons belong. After a successful change, the buttons do nothing until the record has
   * been reloaded.
   */
  record?: object;
  /**
   * Whether the rows of lists can still be pressed while the lists reload after a success. By default, they are blocked
   * until then.
   */
  keepsRows?: boolean;
  /** Reopens the form with the entered values after a failure. */
  reopen?: Reopen<Args>;
};

/**
 * Returns `run`, which changes data on the server when the user presses a button. Meanwhile, the screen is blocked. A
 * message shows the result, even if the user has left the screen. `run` resolves to whether the change succeeded.
 *
 * Create the requests in `write` with `toWriteRequest`. Other requests never settle once their screen is closed.
 */
export function useWrite<Args extends unknown[]>(
  write: (...args: Args) => Promise<unknown>,
  { subject, record, keepsRows = false, reopen, ...messages }: WriteOptions<Args> = {},
) {
  const id = useId();
  const key = subject ?? id;
  const { running, isOutdated } = useWriteStatus(key, record);
  const form = useReopenFormAfterFailure(reopen);
  const [isSending, setSending] = useState(false);
  useBlockScreenWhile(isSending);
  // Going back during the submission only hides the spinner, so that the user's input isn't lost if the submission
  // fails. This isn't needed on the page of a loaded record, unless it has a form to restore.
  useMarkScreenSubmitting(isSending && (form.hasForm || !record));

  const run = useStableCallback(async (...args: Args) => {
    // The button can be pressed twice before it is rendered as disabled.
    if (isWritePending(key) || isOutdated) return false;
    markWriteStarted(key);
    form.start(args);
    setSending(true);

    const failure = await getFailure(write(...args));

    markWriteEnded(key, !failure);
    form.end(args, !failure);
    setSending(false);
    // Records are also reloaded after a failure. Someone else may have changed them, or the change succeeded and only
    // the response was lost.
    if (failure || keepsRows) reloadRecords();
    else invalidateRecords();
    showOutcome(failure, messages);
    return !failure;
  });

  return { run, running, isOutdated };
}

const getFailure = (write: Promise<unknown>) =>
  write.then(
    () => undefined,
    (error: Error) => error,
  );

function showOutcome(
  failure: Error | undefined,
  { failed = '操作失败', sentence = reason => reason, done, plain = false }: Messages,
) {
  if (!failure) {
    if (done) (plain ? Toast.info : Toast.success)(done);
  } else if (!wasErrorShown(failure)) {
    const reason = getUserFacingErrorMessage(failure, '');
    (plain ? Toast.info : Toast.fail)(reason ? sentence(reason) : failed);
  }
}
