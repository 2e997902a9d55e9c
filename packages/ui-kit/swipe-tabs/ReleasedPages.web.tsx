import { useEffect, useEffectEvent } from 'react';
import type { ReleasedPagesProps } from './releasedPagesProps';

/** In a browser the pager tells of the next page a second after it seems to stand: here it counts once it is near. */
export function ReleasedPages({ position, index, swipe, onReach }: ReleasedPagesProps) {
  const move = useEffectEvent((value: number) => {
    const page = Math.round(value);
    if (swipe.current === 'released' && page !== index && Math.abs(value - page) < 0.2) onReach(page);
  });

  useEffect(() => {
    const listener = position.addListener(({ value }) => move(value));
    return () => position.removeListener(listener);
  }, [position]);

  // A press on a tab further on passes the pages between.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is the change that counts
  useEffect(() => {
    swipe.current = 'none';
  }, [index, swipe]);

  return null;
}
