import { useRef, useState } from 'react';
import { toError } from './toError';

export type RequestState<Data> = {
  loading: boolean;
  /** Whether any request has finished, successfully or not. */
  called: boolean;
  error: Error | null;
  data: Data | undefined;
};

type QueryStateOptions<Data> = {
  initialData?: () => Data | undefined;
  /** Whether to keep the previous data after a failure. */
  keepsData?: boolean;
};

/**
 * State of a request that can be sent repeatedly. If responses arrive in the wrong order, an earlier call never
 * replaces the result of a later one.
 */
export function useRequestState<Data>(
  loading: boolean,
  { initialData, keepsData = false }: QueryStateOptions<Data> = {},
) {
  const [state, setState] = useState<RequestState<Data>>(() => ({
    loading,
    called: false,
    error: null,
    data: initialData?.(),
  }));
  const calls = useRef({ started: 0, shown: 0 });
  const loadingTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  async function run(request: () => Promise<Data>, loadingDelay = 0): Promise<Data> {
    calls.current.started += 1;
    const call = calls.current.started;
    clearTimeout(loadingTimer.current);
    if (loadingDelay > 0) loadingTimer.current = setTimeout(showLoading, loadingDelay);
    else showLoading();

    try {
      const data = await request();
      show(call, { data, error: null });
      return data;
    } catch (error) {
      if (keepsData) showError(call, toError(error));
      else show(call, { data: undefined, error: toError(error) });
      throw error;
    }
  }

  function showLoading() {
    setState(before => (before.loading && !before.error ? before : { ...before, loading: true, error: null }));
  }

  function show(call: number, result: Pick<RequestState<Data>, 'data' | 'error'>) {
    const { started, shown } = calls.current;
    if (call < shown) return;
    calls.current.shown = call;
    if (call === started) clearTimeout(loadingTimer.current);
    setState(before => ({
      data: result.data,
      // If a later call has already failed, its error stays visible.
      error: call < started ? before.error : result.error,
      called: true,
      loading: call < started && before.loading,
    }));
  }

  /** Shows the error of the latest call and keeps the data. Errors of earlier calls are ignored. */
  function showError(call: number, error: Error) {
    if (call < calls.current.started) return;
    clearTimeout(loadingTimer.current);
    setState(before => ({ ...before, error, called: true, loading: false }));
  }

  return { state, setState, run };
}
