import { useInSight, useQueryState, useStable } from '@pelloq/hooks';
import { useToken, watchSignIn } from '@pelloq/http/session';
import { createContext, use, useEffect } from 'react';

type Source<Value> = {
  /** What the phone keeps; undefined until it has been loaded. */
  value: Value | undefined;
  /** Loads it, with requests that are sent to their end. */
  load: () => Promise<unknown>;
};

export type LoadedOnce<Value> = ReturnType<typeof loadedOnce<Value>>;

/**
 * For what is loaded with the sign-in, or once by a feature, and what its screens then go by. `withLoaded` lets a screen
 * begin when it is there. `nobodys` is the value while nobody is signed in.
 */
export function loadedOnce<Value>(useSource: () => Source<Value>, nobodys: Value) {
  const Loaded = createContext<Value | undefined>(undefined);
  let underWay: { answer: Promise<unknown>; isSameSignIn: () => boolean } | undefined;

  /** Who asks while it is being loaded gets the same answer. */
  const useShared = (load: Source<Value>['load']) =>
    useStable(() => {
      if (underWay?.isSameSignIn()) return underWay.answer;
      const isSameSignIn = watchSignIn();
      const answer = load().finally(() => {
        if (underWay?.answer === answer) underWay = undefined;
      });
      underWay = { answer, isSameSignIn };
      return answer;
    });

  return {
    Loaded,

    /** Gives the function that loads it anew. */
    useLoad: () => useShared(useSource().load),

    /** The value, in a screen that waits for it. */
    useValue() {
      const value = use(Loaded);
      if (value === undefined) throw new Error('This may not have been loaded yet: wrap its screen in `withLoaded`.');
      return value;
    },

    /**
     * For a screen that can show something without the value: `data` is undefined until it is there. Where it is missing
     * it is asked for again each time the user comes to the screen.
     */
    useQuery() {
      const { value, load } = useSource();
      const loadShared = useShared(load);
      const { isLogin } = useToken();
      const isInSight = useInSight();
      const { state, run } = useQueryState<unknown>(true);
      const isMissing = isLogin && value === undefined;

      const refetch = useStable(() => run(loadShared).catch(ignore));
      useEffect(() => {
        if (isMissing && isInSight) void refetch();
      }, [isMissing, isInSight, refetch]);

      return isMissing
        ? { data: undefined, loading: state.loading, error: state.error ?? unusable, refetch }
        : { data: value ?? nobodys, loading: false, error: null, refetch };
    },
  };
}

const ignore = () => {};
/** What came holds no value. */
const unusable = new Error('');
