import { useStable } from '@pelloq/hooks';
import type { HttpClientRequest } from '@pelloq/http';
import { messageOf, wasTold } from '@pelloq/http/core';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef, useState } from 'react';

/** A request that changes something: sent to its end, also when the user leaves at once. */
export const writing = (request: HttpClientRequest): HttpClientRequest => ({
  method: 'POST',
  ...request,
  option: { ...request.option, allowCancel: false },
});

type WriteOptions = {
  /** Told to the user when a failure doesn't say why. */
  failed?: string;
  /** Told once it has succeeded. */
  done?: string;
  /** Tells both without a picture. */
  plain?: boolean;
};

/**
 * What a button changes: presses while it runs do nothing, and it tells how it went, wherever the user is by then. The
 * requests in `write` are made by way of `writing` and `dataOf`. `run` gives whether it succeeded.
 */
export function useWrite<Args extends unknown[]>(
  write: (...args: Args) => Promise<unknown>,
  { failed = '操作失败', done, plain = false }: WriteOptions = {},
) {
  // Two presses can come before the button has been drawn anew.
  const isRunning = useRef(false);
  const [running, setRunning] = useState(false);

  const run = useStable(async (...args: Args) => {
    if (isRunning.current) return false;
    isRunning.current = true;
    setRunning(true);
    const failure = await write(...args).then(
      () => undefined,
      (error: Error) => error,
    );
    isRunning.current = false;
    setRunning(false);
    if (failure && !wasTold(failure)) (plain ? Toast.info : Toast.fail)(messageOf(failure, failed));
    else if (!failure && done) (plain ? Toast.info : Toast.success)(done);
    return !failure;
  });

  return { run, running };
}
