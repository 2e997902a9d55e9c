import { useRef, useState } from 'react';
import { toError } from './toError';

export type QueryState<Data> = {
  loading: boolean;
  /** Whether an outcome has come. */
  called: boolean;
  error: Error | null;
  data: Data | undefined;
};

type QueryStateOptions<Data> = {
  initialData?: () => Data | undefined;
  /** Whether a failure leaves the data that there was, beside its `error`. */
  keepsData?: boolean;
};

/** The state of one request that is sent again and again. An outcome never replaces that of a later call. */
export function useQueryState<Data>(
  loading: boolean,
  { initialData, keepsData = false }: QueryStateOptions<Data> = {},
) {
  const [state, setState] = useState<QueryState<Data>>(() => ({
    loading,
    called: false,
    error: null,
    data: initialData?.(),
  }));
  const calls = useRef({ begun: 0, shown: 0 });
  const indication = useRef<ReturnType<typeof setTimeout>>(undefined);

  async function run(request: () => Promise<Data>, loadingDelay = 0): Promise<Data> {
    calls.current.begun += 1;
    const call = calls.current.begun;
    clearTimeout(indication.current);
    if (loadingDelay > 0) indication.current = setTimeout(showLoading, loadingDelay);
    else showLoading();

    try {
      const data = await request();
      show(call, { data, error: null });
      return data;
    } catch (failure) {
      if (keepsData) showFailure(call, toError(failure));
      else show(call, { data: undefined, error: toError(failure) });
      throw failure;
    }
  }

  function showLoading() {
    setState(before => (before.loading && !before.error ? before : { ...before, loading: true, error: null }));
  }

  function show(call: number, outcome: Pick<QueryState<Data>, 'data' | 'error'>) {
    const { begun, shown } = calls.current;
    if (call < shown) return;
    calls.current.shown = call;
    if (call === begun) clearTimeout(indication.current);
    setState(before => ({
      data: outcome.data,
      // That of a later call has been told.
      error: call < begun ? before.error : outcome.error,
      called: true,
      loading: call < begun && before.loading,
    }));
  }

  /** An earlier call may still bring newer data, and of an earlier failure nobody needs to hear. */
  function showFailure(call: number, error: Error) {
    if (call < calls.current.begun) return;
    clearTimeout(indication.current);
    setState(before => ({ ...before, error, called: true, loading: false }));
  }

  return { state, setState, run };
}
