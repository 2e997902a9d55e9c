import { useStable } from '@pelloq/hooks';
import { messageOf, wasTold } from '@pelloq/http/core';
import { announceWrite, reloadRecords } from '@pelloq/http/writes';
import { useSending, useWaiting } from '@pelloq/ui-kit/loading';
import { Toast } from '@pelloq/ui-kit/toast';
import { useId, useState } from 'react';
import { endChange, isChanging, startChange, useChanges } from './changes';
import { type Reopen, useRestoreForm } from './restore-form';

export { useFollowWrites } from '@pelloq/http/useFollowWrites';
export { writing } from '@pelloq/http/writing';

type Messages = {
  /** Shown after a failure without a reason for users. */
  failed?: string;
  /** Puts the reason for a failure into a sentence. */
  sentence?: (reason: string) => string;
  /** Shown after a success. */
  done?: string;
  /** Whether the toasts have no icon. */
  plain?: boolean;
};

type WriteOptions<Args extends unknown[]> = Messages & {
  /** Names what is changed. It can't be changed again until this has ended, not even from another screen. */
  subject?: string;
  /** The loaded record that the buttons belong to. After a change, they do nothing until it has been reloaded. */
  record?: object;
  /** Whether the rows of all lists can be pressed while they reload. Otherwise they are blocked after a success. */
  keepsRows?: boolean;
  /** Reopens the form after a failure, with what was entered. */
  reopen?: Reopen<Args>;
};

/**
 * Runs a write when a button is pressed, and shows its outcome even if the user has left. Meanwhile the screen is blocked.
 * Make the requests in `write` with `writing`: others never settle once their screen is closed. `run` returns whether the
 * write succeeded.
 */
export function useWrite<Args extends unknown[]>(
  write: (...args: Args) => Promise<unknown>,
  { subject, record, keepsRows = false, reopen, ...messages }: WriteOptions<Args> = {},
) {
  const id = useId();
  const key = subject ?? id;
  const { running, isOutdated } = useChanges(key, record);
  const form = useRestoreForm(reopen);
  const [isSending, setSending] = useState(false);
  useWaiting(isSending);
  // Without a form to restore, the page of a loaded record can be left: there is nothing to lose.
  useSending(isSending && (form.hasForm || !record));

  const run = useStable(async (...args: Args) => {
    // The button can be pressed twice before it is rendered as disabled.
    if (isChanging(key) || isOutdated) return false;
    startChange(key);
    form.start(args);
    setSending(true);

    const failure = await getFailure(write(...args));

    endChange(key, !failure);
    form.end(args, !failure);
    setSending(false);
    // Records are reloaded after a failure too: somebody else may have changed them, or only the response was lost.
    if (failure || keepsRows) reloadRecords();
    else announceWrite();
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
  } else if (!wasTold(failure)) {
    const reason = messageOf(failure, '');
    (plain ? Toast.info : Toast.fail)(reason ? sentence(reason) : failed);
  }
}
