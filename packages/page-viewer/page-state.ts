import type { CodeConstructor, PageSchema, PageState, Values } from '@pelloq/low-code-core';
import { type Context, createContext, use, useLayoutEffect, useReducer, useState, useSyncExternalStore } from 'react';

export type SetGlobleState = (target: { id: string }, values: unknown) => void;

export const SchemaContext = createContext<{ schema?: PageSchema }>({});
export const SchemaProvider = SchemaContext.Provider;

/** Stays the same while the state changes: a new value would draw every node. */
export type OpenPageState = {
  readonly globleState: PageState;
  setGlobleState: SetGlobleState;
  /** Calls after each change, however many writes it is made of. */
  subscribe: (listener: () => void) => () => void;
  /** Page code changes records in place or makes them anew each time: their text tells whether they differ. */
  serialize: (record: object) => unknown;
};

export const GlobleStateContext = createContext<OpenPageState>({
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
 * Page code may write when it is read, and so cause the next reading. After as many of them in one go it is no longer
 * heard, and what it has set off for later is drawn after a pause only: the app needs time for its user.
 */
const maxUpdatesPerTask = 20;
const throttleDelay = 1000;

/** The state of a page. It changes at once, so that writes in a row build on each other, and the runtime follows. */
function createStore(initial: PageState, code: CodeConstructor) {
  const writeListeners = new Set<() => void>();
  const nodeListeners = new Set<() => void>();
  let current = initial;
  let updateCount = 0;
  let renderTimer: ReturnType<typeof setTimeout> | undefined;
  // Many nodes can show one record, such as a list of areas.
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

  const page: OpenPageState = {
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
      // React takes no changes while it draws.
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
  // React gathers the writes of an event, so that all nodes are asked once and drawn in one go.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new state
  useLayoutEffect(notifyNodes, [state]);
  return [state, page.setGlobleState, page] as const;
}

/** Draws a node again when what it reads of the page differs from before; `sources` are what the function reads from. */
export function useRedraw(
  context: Context<OpenPageState>,
  read: (page: OpenPageState) => unknown[],
  sources: unknown[],
) {
  // What the page holds changes while it stays the same.
  'use no memo';
  const page = use(context);
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  const renderedState = page.globleState;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the function is made anew each time, and the drawn state matters at the beginning only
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
        // What page code has put into the state can fail. In the drawing, that takes away no more than the node's place.
      }
      rerender();
    });
  }, [page, ...sources]);
  return page.globleState;
}
