import type { CodeConstructor, PageSchema, PageState, Values } from '@pelloq/low-code-core';
import { createContext, useState, useSyncExternalStore } from 'react';

export type SetGlobleState = (target: { id: string }, values: unknown) => void;

export const SchemaContext = createContext<{ schema?: PageSchema }>({});
export const SchemaProvider = SchemaContext.Provider;

export const GlobleStateContext = createContext<{ globleState: PageState; setGlobleState: SetGlobleState }>({
  globleState: {},
  setGlobleState: () => {},
});
export const GlobleStateProvider = GlobleStateContext.Provider;

/** The state of a page. It changes at once, so that writes in a row build on each other, and the runtime follows. */
function createStore(initial: PageState, code: CodeConstructor) {
  const listeners = new Set<() => void>();
  const reference = { current: initial };

  const setGlobleState: SetGlobleState = ({ id }, values) => {
    if (!id || typeof values !== 'object' || values === null || Array.isArray(values)) return;
    reference.current = { ...reference.current, [id]: { ...reference.current[id], ...(values as Values) } };
    code.updateState(reference.current);
    for (const listener of listeners) listener();
  };
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  return { reference, setGlobleState, subscribe };
}

export function useGlobleState(initial: PageState, code: CodeConstructor) {
  const [{ reference, setGlobleState, subscribe }] = useState(() => createStore(initial, code));
  const state = useSyncExternalStore(subscribe, () => reference.current);
  return [state, setGlobleState, reference] as const;
}
