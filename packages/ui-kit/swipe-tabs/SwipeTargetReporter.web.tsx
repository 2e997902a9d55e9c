import { useEffect, useEffectEvent } from 'react';
import type { SwipeTargetReporterProps } from './swipeTargetReporterProps';

/**
 * Reports the next page after a swipe as soon as it is near. In browsers, the pager itself only reports it about a
 * second after it has stopped.
 */
export function SwipeTargetReporter({ position, index, swipe, onReach }: SwipeTargetReporterProps) {
  const move = useEffectEvent((value: number) => {
    const page = Math.round(value);
    if (swipe.current === 'released' && page !== index && Math.abs(value - page) < 0.2) onReach(page);
  });

  useEffect(() => {
    const listener = position.addListener(({ value }) => move(value));
    return () => position.removeListener(listener);
  }, [position]);

  // Ends the swipe when the page changes. Otherwise, pressing a distant tab afterwards would report the pages in
  // between, which the pager scrolls past.
  // biome-ignore lint/correctness/useExhaustiveDependencies: has to run whenever the index changes
  useEffect(() => {
    swipe.current = 'none';
  }, [index, swipe]);

  return null;
}
