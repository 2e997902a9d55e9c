import { useRef, useState } from 'react';
import { toError } from './toError';

export type QueryState<Data> = {
  loading: boolean;
  /** Whether an outcome has come. */
  called: boolean;
  error: Error | null;
  data: Data | undefined;
};

/** The state of one request that is sent again and again. An outcome never replaces that of a later call. */
export function useQueryState<Data>(loading: boolean, initialData?: () => Data | undefined) {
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
      show(call, { data: undefined, error: toError(failure) });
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
    setState(before => ({ ...outcome, called: true, loading: call < begun && before.loading }));
  }

  return { state, setState, run };
}
