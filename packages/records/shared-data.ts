import { useIsVisible, useRequestState, useStableCallback } from '@pelloq/hooks';
import { createSameSignInCheck, useToken } from '@pelloq/http/session';
import { createContext, use, useEffect } from 'react';

type Source<Value> = {
  /** Stored value, or undefined if it has never been loaded. */
  value: Value | undefined;
  /** Loads and stores the value. Its requests must complete even if the screen closes (`allowCancel: false`). */
  load: () => Promise<unknown>;
};

export type SharedData<Value> = ReturnType<typeof createSharedDataHooks<Value>>;

/**
 * Creates the hooks for a value that is loaded once and used by many screens, such as the user's rights. Wrap screens
 * that can't render without the value in `withSharedData`. While no user is signed in, the value is `signedOutValue`.
 */
export function createSharedDataHooks<Value>(useSource: () => Source<Value>, signedOutValue: Value) {
  const Loaded = createContext<Value | undefined>(undefined);
  let pending: { response: Promise<unknown>; isSameSignIn: () => boolean } | undefined;

  /** Returns a function that loads the value. Simultaneous calls share one request. */
  const useShared = (load: Source<Value>['load']) =>
    useStableCallback(() => {
      if (pending?.isSameSignIn()) return pending.response;
      const isSameSignIn = createSameSignInCheck();
      const response = load().finally(() => {
        if (pending?.response === response) pending = undefined;
      });
      pending = { response, isSameSignIn };
      return response;
    });

  return {
    Loaded,

    /** Returns a function that reloads the value. */
    useLoad: () => useShared(useSource().load),

    /** Returns the loaded value. Only works in a screen that is wrapped in `withSharedData`. */
    useValue() {
      const value = use(Loaded);
      if (value === undefined)
        throw new Error('The value may not have loaded yet: wrap the screen in `withSharedData`.');
      return value;
    },

    /**
     * Returns the value with its loading state, for screens that can render without it. A missing value is requested
     * again each time the user opens the screen.
     */
    useQuery() {
      const { value, load } = useSource();
      const loadShared = useShared(load);
      const { isLogin } = useToken();
      const isInSight = useIsVisible();
      const { state, run } = useRequestState<unknown>(true);
      const isMissing = isLogin && value === undefined;

      const refetch = useStableCallback(() => run(loadShared).catch(ignore));
      useEffect(() => {
        if (isMissing && isInSight) void refetch();
      }, [isMissing, isInSight, refetch]);

      return isMissing
        ? { data: undefined, loading: state.loading, error: state.error ?? noValueError, refetch }
        : { data: value ?? signedOutValue, loading: false, error: null, refetch };
    },
  };
}

const ignore = () => {};
/** Error to return if the request succeeded but the value is still missing. */
const noValueError = new Error('');
