import { useEffect, useEffectEvent, useState } from 'react';
import { emitter, type Subscription } from './emitter';

/**
 * The handle of one app-wide event. A `listener` given here always runs as of the latest display, and ends with the
 * component.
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
    /** The caller ends the subscription with `remove()`. */
    addListener: <A extends unknown[]>(added: (...args: A) => void) => emitter.addListener(event, added),
    /** Ends by itself when the component goes away. */
    addSafeListener: <A extends unknown[]>(added: (...args: A) => void) => {
      ownSubscriptions.add(emitter.addListener(event, added));
    },
  };
}
