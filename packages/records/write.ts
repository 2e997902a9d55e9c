import { useInSight, useStable } from '@pelloq/hooks';
import { messageOf, wasTold } from '@pelloq/http/core';
import { announceWrite, reloadRecords } from '@pelloq/http/writes';
import { useEntries, useSending, useWaiting } from '@pelloq/ui-kit/loading';
import { Toast } from '@pelloq/ui-kit/toast';
import { useEffect, useEffectEvent, useId, useState, useSyncExternalStore } from 'react';

export { useFollowWrites } from '@pelloq/http/useFollowWrites';
export { writing } from '@pelloq/http/writing';

type WriteOptions<Args extends unknown[]> = {
  /** Told to the user when a failure doesn't say why. */
  failed?: string;
  /** Makes a sentence of the reason that a failure gives. */
  sentence?: (reason: string) => string;
  /** Told once it has succeeded. */
  done?: string;
  /** Tells both without a picture. */
  plain?: boolean;
  /** Names what is changed: until that has ended nobody changes it a second time, not even by leaving and coming back. */
  subject?: string;
  /**
   * What the buttons were drawn from. Once it has been changed it `isOutdated`, and presses do nothing until it has been
   * loaded anew, also when that fails at first.
   */
  record?: object;
  /** Whether presses on the rows of all lists stay right: they are taken while these load anew. */
  keepsRows?: boolean;
  /**
   * Gives how to open the form again with what was entered, if anything was: called after a failure, once the user is back
   * on the screen.
   */
  reopen?: (...entered: Args) => (() => void) | undefined;
};

/**
 * What a button changes: while it runs the screen takes no presses, and it tells how it went, wherever the user is by
 * then. Where something was entered, the first step back only puts the waiting sign away: a refusal finds it. The
 * requests in `write` are made by way of `writing` and `dataOf`, and it waits for no others: a request that ends with its
 * screen would keep it running for ever. `run` gives whether it succeeded.
 */
export function useWrite<Args extends unknown[]>(
  write: (...args: Args) => Promise<unknown>,
  {
    failed = '操作失败',
    sentence = reason => reason,
    done,
    plain = false,
    subject,
    record,
    keepsRows = false,
    reopen,
  }: WriteOptions<Args> = {},
) {
  const own = useId();
  const key = subject ?? own;
  const lastChange = useSyncExternalStore(subscribe, () => changes.get(key));
  const [drawn, setDrawn] = useState({ record, lastChange });
  if (drawn.record !== record) setDrawn({ record, lastChange });
  const isOutdated = record !== undefined && drawn.lastChange !== lastChange;

  const [isAwaited, setAwaited] = useState(false);
  useWaiting(isAwaited);
  const [entered, setEntered] = useState<Args>();
  const hasForm = entered !== undefined && reopen?.(...entered) !== undefined;
  useEntries(hasForm);
  // A page whose record is loaded anew loses nothing when it is left, unless a form is to come back there.
  useSending(isAwaited && (hasForm || !record));

  const isInSight = useInSight();
  const isRefused = entered !== undefined && !isAwaited;
  const openAgain = useEffectEvent(() => {
    setEntered(undefined);
    if (entered) reopen?.(...entered)?.();
  });
  useEffect(() => {
    if (isRefused && isInSight) openAgain();
  }, [isRefused, isInSight]);

  const run = useStable(async (...args: Args) => {
    // Two presses can come before the button has been drawn anew.
    if (underWay.has(key) || isOutdated) return false;
    mark(key, true);
    setAwaited(true);
    setEntered(args);
    const failure = await write(...args).then(
      () => undefined,
      (error: Error) => error,
    );
    if (!failure) changes.set(key, (changes.get(key) ?? 0) + 1);
    // Others may have been faster than what was refused, and what got no answer may have been written.
    if (failure || keepsRows) reloadRecords();
    else announceWrite();
    mark(key, false);
    setAwaited(false);
    if (!failure) setEntered(undefined);
    if (failure && !wasTold(failure)) {
      const reason = messageOf(failure, '');
      (plain ? Toast.info : Toast.fail)(reason ? sentence(reason) : failed);
    } else if (!failure && done) (plain ? Toast.info : Toast.success)(done);
    return !failure;
  });

  return { run, running: useSyncExternalStore(subscribe, () => underWay.has(key)), isOutdated };
}

const underWay = new Set<string>();
/** How often each subject has been changed. */
const changes = new Map<string, number>();
const listeners = new Set<() => void>();

function mark(key: string, isUnderWay: boolean) {
  if (isUnderWay) underWay.add(key);
  else underWay.delete(key);
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
