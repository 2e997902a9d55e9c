import { useQueryState } from '@pelloq/hooks';
import { askForLatest, useFollowWrites } from '@pelloq/http';
import { countWrites } from '@pelloq/http/writes';
import { Strings } from '@pelloq/look';
import { useReloadFailure } from '@pelloq/ui-kit/toast';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

export type DetailLoaderOptions = {
  /** Milliseconds that a user waits for the first answer; a later one still takes the failure's place. */
  timeLimit?: number;
  /** Whether others change the record too, so that it is loaded anew each time the user comes back to it. */
  onFocus?: boolean;
};

/**
 * Loads the record of a detail screen. The result goes to `Query`, which shows the waiting sign, the failure with a way
 * to try again, or the page. An answer without a record is a failure. The record stays in sight while it is asked for
 * anew, by `refetch` or after a write, also when that fails, which is told in passing. Nobody hears of a failure when he
 * hasn't asked for it and nothing has been written since. Of several loads under way the one begun last counts.
 */
export function useDetailLoader<Detail>(
  load: () => Promise<Detail | null | undefined>,
  { timeLimit = 20_000, onFocus = false }: DetailLoaderOptions = {},
) {
  const { state, run } = useQueryState<Detail>(true, { keepsData: true });
  const [attempt, setAttempt] = useState(0);
  const [overdueAttempt, setOverdueAttempt] = useState<number>();

  const writesKnown = useRef(countWrites());
  const [isMissed, setMissed] = useState(false);

  /** Gives whether a newer record has come. Never rejects: the failure is in the state. */
  const refetch = useFollowWrites(
    async isAsked => {
      setAttempt(attempt + 1);
      return run(() => askForLatest(loadRecord)).then(
        () => {
          writesKnown.current = countWrites();
          return true;
        },
        () => {
          setMissed(isAsked || writesKnown.current !== countWrites());
          return false;
        },
      );
    },
    { onFocus },
  );

  async function loadRecord() {
    const record = await load();
    if (record === null || record === undefined) throw new Error(Strings.netError);
    return record;
  }

  const start = useEffectEvent(refetch);
  useEffect(() => void start(), []);

  const isMissing = state.data === undefined;
  useReloadFailure(isMissing || !isMissed ? null : state.error);

  const isWaiting = state.loading && isMissing;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setOverdueAttempt(attempt), timeLimit);
    return () => clearTimeout(timer);
  }, [isWaiting, attempt, timeLimit]);
  const isOverdue = isWaiting && overdueAttempt === attempt;

  return {
    data: state.data,
    loading: isWaiting && !isOverdue,
    error: isOverdue ? new Error('网络请求超时，请重试') : isMissing ? state.error : null,
    /** For a pull-down. */
    refreshing: state.loading && !isWaiting,
    refetch,
  };
}
