import type { CodeConstructor, PageSchema, PageState, Values } from '@pelloq/low-code-core';
import { type Context, createContext, use, useLayoutEffect, useReducer, useState, useSyncExternalStore } from 'react';

export type SetGlobleState = (target: { id: string }, values: unknown) => void;

export const SchemaContext = createContext<{ schema?: PageSchema }>({});
export const SchemaProvider = SchemaContext.Provider;

/** Store for a page's state. It stays the same object, since a new context value would re-render every node. */
export type PageStateStore = {
  readonly globleState: PageState;
  setGlobleState: SetGlobleState;
  /**
   * Adds a listener that is called after the state has changed. Changes that are rendered together only cause one call.
   */
  subscribe: (listener: () => void) => () => void;
  /**
   * Converts an object to a string for comparing its content. Comparing references isn't enough, since page code
   * changes objects in place or creates equal ones on each call.
   */
  serialize: (record: object) => unknown;
};

export const GlobleStateContext = createContext<PageStateStore>({
  globleState: {},
  setGlobleState: () => {},
  subscribe: () => () => {},
  serialize: record => record,
});
export const GlobleStateProvider = GlobleStateContext.Provider;

function addTo<Item>(set: Set<Item>, item: Item) {
  set.add(item);
  return () => {
    set.delete(item);
  };
}

function toComparable(record: object) {
  try {
    return JSON.stringify(record);
  } catch {
    return {};
  }
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

const hasSameText = (one: unknown, other: unknown) =>
  Object.is(one, other) || (isObject(one) && isObject(other) && toComparable(one) === toComparable(other));

const hasSameValues = (state: Values = {}, values: object, isSame: typeof hasSameText) =>
  Object.entries(values).every(([key, value]) => Object.hasOwn(state, key) && isSame(state[key], value));

/**
 * Maximum number of state updates per event-loop task. Page code that changes the state whenever it is read would
 * otherwise cause an endless loop. Above the limit, changes made during rendering are ignored, and all others are
 * rendered after a delay.
 */
const maxUpdatesPerTask = 20;
const throttleDelay = 1000;

/**
 * Creates the store for a page's state. Changes are applied immediately, so that each one can build on the previous
 * one.
 */
function createStore(initial: PageState, code: CodeConstructor) {
  const writeListeners = new Set<() => void>();
  const nodeListeners = new Set<() => void>();
  let current = initial;
  let updateCount = 0;
  let renderTimer: ReturnType<typeof setTimeout> | undefined;
  // Caches serialized objects, since many nodes may show the same one, such as a list of regions.
  let texts = new WeakMap<object, unknown>();

  const notifyStateChange = () => {
    for (const listener of writeListeners) listener();
  };

  const notifyNodes = () => {
    updateCount++;
    if (updateCount === 1) {
      setTimeout(() => {
        updateCount = 0;
      });
    }
    texts = new WeakMap();
    for (const listener of nodeListeners) listener();
  };

  const page: PageStateStore = {
    get globleState() {
      return current;
    },
    setGlobleState({ id }, values) {
      if (!id || typeof values !== 'object' || values === null || Array.isArray(values)) return;
      const { isReading } = code;
      const isThrottled = updateCount > maxUpdatesPerTask;
      if (isReading && isThrottled) return;
      if ((isReading || isThrottled) && hasSameValues(current[id], values, isReading ? hasSameText : Object.is)) return;
      current = { ...current, [id]: { ...current[id], ...(values as Values) } };
      code.updateState(current);
      if (isThrottled) {
        clearTimeout(renderTimer);
        renderTimer = setTimeout(notifyStateChange, throttleDelay);
      }
      // Notifies React later, since it doesn't allow state changes during rendering.
      else if (isReading) queueMicrotask(notifyStateChange);
      else notifyStateChange();
    },
    subscribe: listener => addTo(nodeListeners, listener),
    serialize(record) {
      const read = () => toComparable(record);
      if (!texts.has(record)) texts.set(record, code.read(read));
      return texts.get(record);
    },
  };
  return {
    page,
    subscribe: (listener: () => void) => addTo(writeListeners, listener),
    notifyNodes,
  };
}

export function useGlobleState(initial: PageState, code: CodeConstructor) {
  const [{ page, subscribe, notifyNodes }] = useState(() => createStore(initial, code));
  const state = useSyncExternalStore(subscribe, () => page.globleState);
  // Notifies the nodes only once for all state changes of an event, since React batches them.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new state
  useLayoutEffect(notifyNodes, [state]);
  return [state, page.setGlobleState, page] as const;
}

/** Re-renders a component when a value returned by `read` has changed. `sources` are the dependencies of `read`. */
export function useRerenderOnPageStateChange(
  context: Context<PageStateStore>,
  read: (page: PageStateStore) => unknown[],
  sources: unknown[],
) {
  // Disables React Compiler's memoization, since the store's content changes while the store stays the same object.
  'use no memo';
  const page = use(context);
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  const renderedState = page.globleState;

  // biome-ignore lint/correctness/useExhaustiveDependencies: `read` is new on each render, and the rendered state only matters on mount
  useLayoutEffect(() => {
    let renderedValues = read(page);
    if (page.globleState !== renderedState) rerender();
    return page.subscribe(() => {
      try {
        const values = read(page);
        if (
          values.length === renderedValues.length &&
          values.every((value, index) => Object.is(value, renderedValues[index]))
        )
          return;
        renderedValues = values;
      } catch {
        // Reading the state can fail, since untrusted page code may have stored objects that throw when they are read.
        // Re-rendering shows the error in place of the node.
      }
      rerender();
    });
  }, [page, ...sources]);
  return page.globleState;
}
