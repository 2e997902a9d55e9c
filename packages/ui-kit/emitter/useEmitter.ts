import { useEffect, useEffectEvent, useState } from 'react';
import { emitter, type Subscription } from './emitter';

/**
 * Emits and listens to one app-wide event. `listener` always sees the latest props and state, and is removed on
 * unmount.
 */
export function useEmitter<Args extends unknown[]>(event: string, listener?: (...args: Args) => void) {
  const [ownSubscriptions] = useState(() => new Set<Subscription>());
  const listening = listener !== undefined;
  const callListener = useEffectEvent((...args: Args) => listener?.(...args));

  useEffect(() => {
    if (!listening) return;
    const subscription = emitter.addListener(event, (...args: Args) => callListener(...args));
    return () => subscription.remove();
  }, [event, listening]);

  useEffect(
    () => () => {
      for (const subscription of ownSubscriptions) subscription.remove();
      ownSubscriptions.clear();
    },
    [ownSubscriptions],
  );

  return {
    emit: (...args: unknown[]) => emitter.emit(event, ...args),
    /** Adds a listener that the caller has to remove with `remove()`. */
    addListener: <A extends unknown[]>(added: (...args: A) => void) => emitter.addListener(event, added),
    /** Adds a listener that is removed on unmount. */
    addSafeListener: <A extends unknown[]>(added: (...args: A) => void) => {
      ownSubscriptions.add(emitter.addListener(event, added));
    },
  };
}
