import { useRequestState } from '@pelloq/hooks';
import { repeatRequestIfDataChanged, useReloadAfterWrites } from '@pelloq/http';
import { getServerWriteCount } from '@pelloq/http/writes';
import { Strings } from '@pelloq/look';
import { useReloadFailureToast } from '@pelloq/ui-kit/toast';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

export type DetailLoaderOptions = {
  /** Milliseconds after which the first load shows an error. A response that arrives later is still shown. */
  timeLimit?: number;
  /** Whether to reload each time the user comes back, for records that other people change too. */
  onFocus?: boolean;
};

/**
 * Loads the record of a detail screen, and reloads it after the app has changed data on the server. Pass the result to
 * `Query`, which shows the spinner, the error or the page. A response without a record is an error.
 *
 * The record stays visible during a reload. If the reload fails, a toast shows the error, but only if the user
 * requested the reload or the app has changed data.
 */
export function useDetailLoader<Detail>(
  load: () => Promise<Detail | null | undefined>,
  { timeLimit = 20_000, onFocus = false }: DetailLoaderOptions = {},
) {
  const { state, run } = useRequestState<Detail>(true, { keepsData: true });
  const [attempt, setAttempt] = useState(0);
  const [overdueAttempt, setOverdueAttempt] = useState<number>();

  const writeCount = useRef(getServerWriteCount());
  const [showsReloadError, setShowsReloadError] = useState(false);

  /**
   * Reloads the record and resolves to whether this succeeded. Doesn't reject, because the returned state contains the
   * error.
   */
  const refetch = useReloadAfterWrites(
    async isByUser => {
      setAttempt(attempt + 1);
      return run(() => repeatRequestIfDataChanged(loadRecord)).then(
        () => {
          writeCount.current = getServerWriteCount();
          return true;
        },
        () => {
          setShowsReloadError(isByUser || writeCount.current !== getServerWriteCount());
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
  useReloadFailureToast(!isMissing && showsReloadError ? state.error : null);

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
    /** Whether the displayed record is being reloaded. For a pull-to-refresh control. */
    refreshing: state.loading && !isWaiting,
    refetch,
  };
}
