type Listener<Args extends unknown[]> = (...args: Args) => void;
export type Subscription = { remove: () => void };

const listeners = new Map<string, Set<{ call: Listener<never> }>>();

/** App-wide event emitter, shared by all screens. */
export const emitter = {
  emit(event: string, ...args: unknown[]) {
    const current = listeners.get(event);
    for (const entry of [...(current ?? [])]) {
      // Skips a listener that an earlier one has removed during this event.
      if (current?.has(entry)) entry.call(...(args as never));
    }
  },

  addListener<Args extends unknown[]>(event: string, listener: Listener<Args>): Subscription {
    const entry = { call: listener as Listener<never> };
    const entries = listeners.get(event) ?? new Set();
    listeners.set(event, entries.add(entry));
    return { remove: () => entries.delete(entry) };
  },
};
